export { SignUpGroupLayout as default } from '@/features/account/groupLayouts';
