export { CommunityActivityTabs as default } from '@/app/navigation/PlaceholderTabs';
