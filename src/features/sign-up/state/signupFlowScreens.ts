import { ScreenName } from '@/core/navigation/ScreenName';

/** By the names that the group's navigator gives them: a folder's own route ends in "/index". */
const flowScreens: ReadonlySet<string> = new Set([
  ScreenName.AgreementSignUpScreen,
  ScreenName.ProfileEditWebViewScreen,
  ScreenName.MbtiTestSelectScreen,
  `${ScreenName.MbtiTestResultScreen}/index`,
  ScreenName.SyncPromptQnaSignUpScreen,
  ScreenName.ProfilePromptQnaSignUpScreen,
  ScreenName.BlockingFriendSignUpScreen,
  ScreenName.UploadProfileImageScreen,
]);

/** Whether a new user who left on this screen comes back to it. */
export const isSignupFlowScreen = (name: string) => flowScreens.has(name);
