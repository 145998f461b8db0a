export { SignUpGroupLayout as default } from '@/app/navigation/groupLayouts';
