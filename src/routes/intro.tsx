export { IntroScreen as default } from '@/features/sign-up/entry/IntroScreen';
