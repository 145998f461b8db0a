export { HomeTabs as default } from '@/app/navigation/PlaceholderTabs';
