export { CommunityLayout as default } from '@/app/navigation/CommunityLayout';
