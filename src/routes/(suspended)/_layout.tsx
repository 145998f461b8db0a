export { SuspendedGroupLayout as default } from '@/features/account/groupLayouts';
