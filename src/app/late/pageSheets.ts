/** The sheets that web pages may ask for. */
export { askForArea } from '@/features/profile-edit/preference/askForArea';
export { askForPack } from '@/features/store/sheets/askForPack';
export { askForPlan } from '@/features/store/sheets/askForPlan';
export { askForPoints } from '@/people/points/askForPoints';
export { blockPerson } from '@/people/safety/blockPerson';
export { reportPerson } from '@/people/safety/reportPerson';
export { askForLike } from '@/people/sheets/askForLike';
export { askForSpark } from '@/people/sheets/askForSpark';
export { openTextMenu } from '@/ui/sheets/openTextMenu';
