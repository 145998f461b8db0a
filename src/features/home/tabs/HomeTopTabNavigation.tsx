import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useMyProfile, useSession } from '@/core/session';
import { sendReviewApproval } from '@/features/account/approval/sendReviewApproval';
import { resetAllSignupAtoms } from '@/features/sign-up/state/signupAtoms';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { MaterialTopTabs } from '@/ui/components/MaterialTopTabs';

import { HomeTopTabBar } from './HomeTopTabBar';
import { useOpenBetaBottomSheet } from './useOpenBetaBottomSheet';

type ScreensProps = { swipeEnabled: boolean };

const tabsOptions = ({ swipeEnabled }: ScreensProps) =>
  ({
    tabBar: HomeTopTabBar,
    keyboardDismissMode: 'none',
    screenOptions: { swipeEnabled },
  }) as const;

function HomeTopTabScreensKR({ swipeEnabled }: ScreensProps) {
  const { t } = useTranslation();
  const { data: me } = useMyProfile();
  // Who lives nearby can only be told to somebody whose district is known.
  const hasDistrict = Boolean(me?.data.profile.property.geolocation?.[1]);
  useOpenBetaBottomSheet({ enabled: false });
  return (
    <MaterialTopTabs {...tabsOptions({ swipeEnabled })}>
      <MaterialTopTabs.Screen name="index" options={{ tabBarLabel: '' }} />
      <MaterialTopTabs.Screen name="explore" options={{ tabBarLabel: t('탐색.t') }} />
      <MaterialTopTabs.Protected guard={hasDistrict}>
        <MaterialTopTabs.Screen name="nearby" options={{ tabBarLabel: '동네' }} />
      </MaterialTopTabs.Protected>
    </MaterialTopTabs>
  );
}

const HomeTopTabScreensJP = ({ swipeEnabled }: ScreensProps) => (
  <MaterialTopTabs {...tabsOptions({ swipeEnabled })}>
    <MaterialTopTabs.Screen name="index" options={{ tabBarLabel: '' }} />
    <MaterialTopTabs.Protected guard={false}>
      <MaterialTopTabs.Screen name="explore" />
      <MaterialTopTabs.Screen name="nearby" />
    </MaterialTopTabs.Protected>
  </MaterialTopTabs>
);

/** The home tab: recommendations and, in Korea, other ways to find people beside them. */
export function HomeTopTabNavigation() {
  const { gender, userState, isWaitingForApproval, setSignupApprovalWaitingState } = useSession();

  // Men press a button when they are approved. Women are in the app already, so nobody else tells of it.
  useEffect(() => {
    if (gender !== 'F' || !isWaitingForApproval || userState !== 'active') return;
    sendReviewApproval(gender);
    // Without the device's storage the event comes once more at the next start.
    setSignupApprovalWaitingState(false).catch(() => undefined);
  }, [gender, isWaitingForApproval, userState, setSignupApprovalWaitingState]);

  useEffect(resetAllSignupAtoms, []);

  return (
    <CountryVariant
      KR={<HomeTopTabScreensKR swipeEnabled={false} />}
      JP={<HomeTopTabScreensJP swipeEnabled={false} />}
    />
  );
}
