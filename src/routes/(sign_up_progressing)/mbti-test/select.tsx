export { PlaceholderScreen as default } from '@/app/navigation/PlaceholderScreen';
