export { PlainGroupLayout as default } from '@/app/navigation/groupLayouts';
