export { PlainGroupLayout as default } from '@/features/account/groupLayouts';
