export { CommunityMyPageTabs as default } from '@/app/navigation/PlaceholderTabs';
