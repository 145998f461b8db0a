/**
 * The screens that nobody sees first, in the order of their features. Browsers load them together, apart
 * from the first page: a route mounts one of them with `laterScreen`.
 */
export { BusinessScreen } from '@/features/account/customer-center/BusinessScreen';
export { CustomerCenterScreen } from '@/features/account/customer-center/CustomerCenterScreen';
export { DeleteAccountPendingScreen } from '@/features/account/deletion/DeleteAccountPendingScreen';
export { SuspensionOfUseScreen } from '@/features/account/suspension/SuspensionOfUseScreen';
export { WaitingForApprovalScreen } from '@/features/account/approval/WaitingForApprovalScreen';
export { MainLayout } from '@/app/tabs/MainLayout';
export { LoginScreen } from '@/features/login/LoginScreen';
export { MyActivatedPersonalityScreen } from '@/features/tests/catalog/MyActivatedPersonalityScreen';
export { PersonalityTestListScreen } from '@/features/tests/catalog/PersonalityTestListScreen';
export { PersonalityQnaTestResultScreen } from '@/features/tests/personality/PersonalityQnaTestResultScreen';
export { PersonalityQnaTestScreen } from '@/features/tests/personality/PersonalityQnaTestScreen';
export { CommonWebViewScreen } from '@/features/web-view/CommonWebViewScreen';
export { ExternalWebViewScreen } from '@/features/web-view/ExternalWebViewScreen';
export { ModalCommonWebViewScreen } from '@/features/web-view/ModalCommonWebViewScreen';
export { SignupScreen } from '@/features/sign-up/SignupScreen';
