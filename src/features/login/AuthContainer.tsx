import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { MirvoColor } from '@/ui/tokens/colors';

import { PhoneNumberStep } from './PhoneNumberStep';
import { PinVerificationStep } from './PinVerificationStep';
import type { PinVerificationStepHandle } from './PinVerificationStep';
import { RetryGuideStep } from './RetryGuideStep';
import { usePhoneAuth } from './usePhoneAuth';
import type { AuthMode, AuthStep } from './usePhoneAuth';

const pageViews: Partial<Record<AuthStep, string>> = {
  phone: 'view_input_phone_number_page',
  pin: 'view_input_phone_verification_code_page',
};

const { AMPLITUDE, BRAZE, FIREBASE } = UserEventTarget;

/** Signs in or up by phone number. The stored session then leads the user to where they belong. */
export function AuthContainer({ mode }: { mode: AuthMode }) {
  const { t } = useTranslation();
  const pinStep = useRef<PinVerificationStepHandle>(null);
  const auth = usePhoneAuth({ mode, focusPin: () => pinStep.current?.focusPin() });
  const { step, phoneNumber, isPinTimerExpired } = auth;

  useEffect(() => {
    const pageView = pageViews[step];
    if (pageView) userEvent.log(pageView, { source: mode }, [AMPLITUDE, BRAZE, FIREBASE]);
  }, [step, mode]);

  const goBack = () => {
    if (step !== 'phone') {
      auth.resetToPhoneStep();
      return true;
    }
    if (!safeRouter.canGoBack()) return false;
    safeRouter.back();
    return true;
  };
  useFocusedBackHandler(goBack);

  const hasHelp = mode === 'login' || isPinTimerExpired;

  return (
    <CommonSafeAreaView edges={['bottom']} style={styles.screen}>
      <StackNavigationHeader backButtonType="back" onPressBack={goBack} />
      <KeyboardAvoidingView style={styles.content}>
        {step === 'phone' && (
          <PhoneNumberStep
            defaultPhoneNumber={phoneNumber}
            customTitle={
              isPinTimerExpired
                ? t('인증 시간이 만료됐어요\n전화번호를 다시 입력해주세요.t')
                : undefined
            }
            cancelButtonText={hasHelp ? t('문제가 있으신가요?.t') : undefined}
            isLoading={auth.isRequesting}
            onRequestVerificationCode={(number) => void auth.requestVerificationCode(number)}
            onPressCancelButton={auth.openHelp}
          />
        )}
        {step === 'pin' && (
          <PinVerificationStep
            ref={pinStep}
            formattedPhoneNumber={phoneNumber}
            errorMessage={auth.errorMessage}
            isLoading={auth.isSigning}
            onChangeCode={(code) => void auth.changeCode(code)}
            onPressNotReceived={auth.openRetryGuide}
            onTimeOut={auth.expireCode}
          />
        )}
        {step === 'retry' && (
          <RetryGuideStep
            phoneNumber={phoneNumber}
            onPressPhoneNumber={auth.returnToPhoneStep}
            onPressRetry={() => {
              if (phoneNumber) void auth.requestVerificationCode(phoneNumber);
              else auth.returnToPhoneStep();
            }}
          />
        )}
      </KeyboardAvoidingView>
    </CommonSafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
  content: { flex: 1 },
});
