export { MainLayout as default } from '@/app/tabs/MainLayout';
