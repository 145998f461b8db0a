import { AuthContainer } from '@/features/login/AuthContainer';

export const SignupScreen = () => <AuthContainer mode="signup" />;
