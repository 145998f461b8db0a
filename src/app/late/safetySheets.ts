export { blockPerson } from '@/people/safety/blockPerson';
export { reportPerson } from '@/people/safety/reportPerson';
