export { SignupScreen as default } from '@/features/sign-up/SignupScreen';
