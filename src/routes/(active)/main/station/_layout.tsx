export { StationTabs as default } from '@/app/navigation/PlaceholderTabs';
