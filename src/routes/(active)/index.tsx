export { RootPage as default } from '@/app/navigation/RootPage';
