/**
 * The screens that nobody sees first, in the order of their features. Browsers load them together, apart
 * from the first page: a route mounts one of them with `laterScreen`.
 */
export { WaitingForApprovalScreen } from '@/features/account/approval/WaitingForApprovalScreen';
export { BusinessScreen } from '@/features/account/customer-center/BusinessScreen';
export { CustomerCenterScreen } from '@/features/account/customer-center/CustomerCenterScreen';
export { DeleteAccountPendingScreen } from '@/features/account/deletion/DeleteAccountPendingScreen';
export { DeleteAccountScreen } from '@/features/account/deletion/DeleteAccountScreen';
export {
  LivenessFailedScreen,
  LivenessOnboardingScreen,
  LivenessScreen,
  LivenessSucceedScreen,
  SelfLivenessFailedScreen,
  SelfLivenessOnboardingScreen,
  SelfLivenessScreen,
  SelfLivenessSucceedScreen,
} from '@/features/account/liveness/livenessScreens';
export { MyPageTabScreen } from '@/features/account/my-page/MyPageTabScreen';
export { AccountSettingScreen } from '@/features/account/settings/AccountSettingScreen';
export { IrregularPickSettingScreen } from '@/features/account/settings/IrregularPickSettingScreen';
export { MarketingAgreementSettingScreen } from '@/features/account/settings/MarketingAgreementSettingScreen';
export { SettingScreen } from '@/features/account/settings/SettingScreen';
export { SuspensionOfUseScreen } from '@/features/account/suspension/SuspensionOfUseScreen';
export { IdentityVerificationScreen } from '@/features/account/verification/ekyc/IdentityVerificationScreen';
export { IdentityVerificationFailedScreen } from '@/features/account/verification/failed/IdentityVerificationFailedScreen';
export { IdentityVerificationOnBoardingScreen } from '@/features/account/verification/on-boarding/IdentityVerificationOnBoardingScreen';
export { ChatTabScreen } from '@/features/chat/list/ChatTabScreen';
export { ChatRoomScreen } from '@/features/chat/room/ChatRoomScreen';
export {
  CommunityActivityFriendTabScreen,
  CommunityActivityNotificationTabScreen,
} from '@/features/community/activity/activityTabScreens';
export { CommunityActivityScreenWithProvider } from '@/features/community/activity/CommunityActivityScreen';
export { CommunitySentPendingScreen } from '@/features/community/activity/friends/CommunitySentPendingScreen';
export { CommunityMyPageScreenWithProvider } from '@/features/community/my-page/CommunityMyPageScreen';
export {
  CommunityLikedPostsTabScreen,
  CommunityMyCommentsTabScreen,
  CommunityMyPostsTabScreen,
} from '@/features/community/my-page/myPageTabScreens';
export { CommunityDetailScreenWithProvider } from '@/features/community/post/CommunityDetailScreen';
export { CommunityLayout } from '@/features/community/CommunityLayout';
export { CommunityCreateScreenWithProvider } from '@/features/community/compose/CommunityCreateScreen';
export { CommunityBestScreen } from '@/features/community/feed/best/CommunityBestScreen';
export {
  CommunityMainMildTabScreen,
  CommunityMainSpicyTabScreen,
} from '@/features/community/feed/main/communityMainTabScreens';
export { CommunityMainScreenWithProvider } from '@/features/community/feed/main/CommunityMainScreenWithProvider';
export { MainLayout } from '@/app/tabs/MainLayout';
export { ExploreTagDetailScreen } from '@/features/explore/detail/ExploreTagDetailScreen';
export { ExploreTopTabScreen } from '@/features/explore/screen/ExploreTopTabScreen';
export { ExploreTagSearchScreen } from '@/features/explore/search/ExploreTagSearchScreen';
export { HomeTabScreen } from '@/features/home/HomeTabScreen';
export { HomeTopTabNavigation } from '@/features/home/tabs/HomeTopTabNavigation';
export { IrregularRecommendationScreen } from '@/features/home/themes/IrregularRecommendationScreen';
export { CommunityShortcutLabScreen } from '@/features/lab/shortcuts/CommunityShortcutLabScreen';
export { CountryLabScreen } from '@/features/lab/shortcuts/CountryLabScreen';
export { ErrorReportingLabScreen } from '@/features/lab/diagnostics/ErrorReportingLabScreen';
export { LabScreen } from '@/features/lab/LabScreen';
export { ProfileShortcutLabScreen } from '@/features/lab/shortcuts/ProfileShortcutLabScreen';
export { RouterTestScreen } from '@/features/lab/diagnostics/RouterTestScreen';
export { LoginScreen } from '@/features/login/LoginScreen';
export { NearbyScreen } from '@/features/nearby/screen/NearbyScreen';
export { GalleryScreen } from '@/features/profile-edit/photos/GalleryScreen';
export { EditProfileImageScreen } from '@/features/profile-edit/photos/EditProfileImageScreen';
export { ProfileEditGeolocationScreen } from '@/features/profile-edit/location/ProfileEditGeolocationScreen';
export { ProfileEditHeightScreen } from '@/features/profile-edit/fields/ProfileEditHeight';
export { ProfileEditSelectTypeScreen } from '@/features/profile-edit/fields/ProfileEditSelectType';
export { ProfileEditTextTypeScreen } from '@/features/profile-edit/fields/ProfileEditTextType';
export { InterestEditScreen } from '@/features/profile-edit/interest/InterestEditScreen';
export { IntroductionProgressEditScreen } from '@/features/profile-edit/introduction/IntroductionProgressEditScreen';
export { ProfileEditNicknameScreen } from '@/features/profile-edit/nickname/ProfileEditNickname';
export { MyPageProfileEditScreen } from '@/features/profile-edit/overview/MyPageProfileEditScreen';
export { PersonalityTestEditScreen } from '@/features/profile-edit/personality-test/PersonalityTestEditScreen';
export { FavorSettingScreen } from '@/features/profile-edit/preference/FavorSettingScreen';
export { TagEditScreen } from '@/features/profile-edit/TagEditScreen';
export { ProfileCardScreen } from '@/features/profile-card/ProfileCardScreen';
export { ProfilePromptQnaScreen } from '@/features/prompts/ProfilePromptQnaScreen';
export { SyncPromptQnaScreen } from '@/features/prompts/SyncPromptQnaScreen';
export { MyActivatedPersonalityScreen } from '@/features/personality-tests/catalog/MyActivatedPersonalityScreen';
export { PersonalityTestListScreen } from '@/features/personality-tests/catalog/PersonalityTestListScreen';
export {
  MyPageMbtiScreen,
  MyPageMbtiSubScreen,
  ProfileMbtiScreen,
  ProfileMbtiSubScreen,
} from '@/features/personality-tests/mbti/mbtiResultRoutes';
export { MbtiTestAgainScreen } from '@/features/personality-tests/mbti/MbtiTestAgainScreen';
export { PersonalityQnaTestResultScreen } from '@/features/personality-tests/personality/PersonalityQnaTestResultScreen';
export { PersonalityQnaTestScreen } from '@/features/personality-tests/personality/PersonalityQnaTestScreen';
export { RatingTabScreen } from '@/features/rating/RatingTabScreen';
export { StationProfileViewScreen } from '@/features/station/screens/full/StationProfileViewScreen';
export {
  StationReceivedFriendsScreen,
  StationReceivedUpScreen,
  StationSentFriendsScreen,
  StationSentUpScreen,
} from '@/features/station/screens/full/stationFullScreens';
export { StationReceivedTabScreen } from '@/features/station/screens/received/StationReceivedTabScreen';
export { StationSentTabScreen } from '@/features/station/screens/sent/StationSentTabScreen';
export { StationTopTabNavigation } from '@/features/station/screens/tabs/StationTopTabNavigation';
export { PointSaleProvider } from '@/features/store/flows/PointSaleProvider';
export { StoreExpiringHistoryScreen } from '@/features/store/screens/history/StoreExpiringHistoryScreen';
export { StoreHistoryScreen } from '@/features/store/screens/history/StoreHistoryScreen';
export { StoreScreen } from '@/features/store/screens/store/StoreScreen';
export { SubscriptionScreen } from '@/features/store/screens/subscription/SubscriptionScreen';
export { StoreWebPaymentScreen } from '@/features/store/screens/web-payment/StoreWebPaymentScreen';
export { CommonWebViewScreen } from '@/features/web-view/CommonWebViewScreen';
export { ExternalWebViewScreen } from '@/features/web-view/ExternalWebViewScreen';
export { ModalCommonWebViewScreen } from '@/features/web-view/ModalCommonWebViewScreen';
export { SignUpAgreementScreen } from '@/features/sign-up/agreement/SignUpAgreementScreen';
export { ImageRejectedScreen } from '@/features/sign-up/entry/ImageRejectedScreen';
export { BlockingFriendScreen } from '@/features/sign-up/contacts/BlockingFriendScreen';
export { BlockingFriendSignUpScreen } from '@/features/sign-up/contacts/BlockingFriendSignUpScreen';
export { MbtiScreen } from '@/features/sign-up/mbti/MbtiScreen';
export {
  MbtiTestResultScreen,
  MbtiTestResultSubScreen,
} from '@/features/sign-up/mbti/result/mbtiTestResultRoutes';
export { MbtiTestSelectScreen } from '@/features/sign-up/mbti/select/MbtiTestSelectScreen';
export { UploadProfileImageScreen } from '@/features/sign-up/photos/UploadProfileImageScreen';
export { ProfilePromptQnaSignUpScreen } from '@/features/sign-up/qna/ProfilePromptQnaSignUpScreen';
export { SyncPromptQnaSignUpScreen } from '@/features/sign-up/qna/SyncPromptQnaSignUpScreen';
export { SignupScreen } from '@/features/sign-up/entry/SignupScreen';
export { SignUpProfileEditScreen } from '@/features/sign-up/wizard/SignUpProfileEditScreen';
