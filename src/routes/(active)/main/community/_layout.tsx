export { CommunityTabs as default } from '@/app/navigation/PlaceholderTabs';
