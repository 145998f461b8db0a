export { ActiveLayout as default } from '@/app/navigation/ActiveLayout';
