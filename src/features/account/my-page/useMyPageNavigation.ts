import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useQnaTest } from '@/features/personality-tests/catalog/useQnaTest';
import { openMyProfileCard } from '@/people/profile-card/openProfileCard';

import { useLiquidIdentityVerificationCheck } from '../verification';

const screens = {
  settings: ScreenName.SettingScreen,
  profileEdit: ScreenName.MyPageProfileEditScreen,
  store: ScreenName.StoreScreen,
  mbti: ScreenName.MyPageMbtiScreen,
  personalityMore: ScreenName.MyActivatedPersonalityScreen,
  syncQna: {
    pathname: ScreenName.SyncPromptQnaScreen,
    params: { eventLogSource: 'sync_test_induce_card' },
  },
  profileQna: {
    pathname: ScreenName.ProfilePromptQnaScreen,
    params: { eventLogSource: 'click_prompt_induce_card' },
  },
  introduction: ScreenName.IntroductionEditScreen,
  identityVerification: ScreenName.IdentityVerificationOnBoardingScreen,
  selfLiveness: ScreenName.SelfLivenessOnBoardingScreen,
  blockingFriend: ScreenName.BlockingFriendScreen,
  customerCenter: ScreenName.CustomerCenterScreen,
};

type Destination =
  | [target: keyof typeof screens | 'identityVerificationProcessing']
  | [target: 'profile', args: { id: number }]
  | [target: 'personalityTag', args: { personality: { categoryType: string } }];

/** Leads from the my-page tab to wherever its parts point. */
export function useMyPageNavigation() {
  const { openProcessingBottomSheet } = useLiquidIdentityVerificationCheck();
  const { handleOpenPersonalityTestResultScreen } = useQnaTest({
    target: 'me',
    from: 'my-page',
    eventContext: 'mypage',
  });

  const navigate = (...[target, args]: Destination) => {
    switch (target) {
      case 'profile':
        return openMyProfileCard(args.id);
      case 'personalityTag':
        return handleOpenPersonalityTestResultScreen(args.personality);
      case 'identityVerificationProcessing':
        return openProcessingBottomSheet();
      default:
        return safeRouter.navigate(screens[target]);
    }
  };
  return { navigate };
}
