import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { MirvoColor } from '@/ui/tokens/colors';

import { jpSignUpEntryFunnelAtom } from '../state/signupAtoms';
import { usePersistedAtom } from '../state/usePersistedAtom';
import { useSignupFlowStack } from '../state/useSignupFlowStack';
import { AgreementContainer } from './AgreementContainer';

const { AMPLITUDE, BRAZE, FIREBASE } = UserEventTarget;

/** Where every account without a profile arrives, also after a restart of the app. */
export function SignUpAgreementScreen() {
  const { isJapan } = useCountry();
  const { value: funnel } = usePersistedAtom(jpSignUpEntryFunnelAtom);
  useSignupFlowStack();

  useFocusEffect(
    useCallback(
      () => userEvent.log('view_privacy_policy_page', {}, [AMPLITUDE, BRAZE, FIREBASE]),
      [],
    ),
  );

  // Who came by the free MBTI test has told the gender and taken the test as a guest.
  const isGenderAsked = isJapan && funnel !== 'mbti-funnel';
  const openWizard = () =>
    safeRouter.navigate({
      pathname: ScreenName.ProfileEditWebViewScreen,
      params: isGenderAsked ? { mode: 'gender-only' } : undefined,
    });

  return (
    <CommonSafeAreaView edges={['bottom']} style={styles.screen}>
      <AgreementContainer onAgreementConfirmed={openWizard} />
    </CommonSafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: MirvoColor.White } });
