export { SuspendedGroupLayout as default } from '@/app/navigation/groupLayouts';
