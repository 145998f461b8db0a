import { AuthContainer } from './AuthContainer';

export const LoginScreen = () => <AuthContainer mode="login" />;
