import { useMutation } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { failureWords, getErrorType, isAnswerLost } from '@/core/api';
import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { getLibPhoneNumber } from '@/core/phone/getLibPhoneNumber';
import {
  usePhoneVerificationMutation,
  useSession,
  useSignInMutation,
  useSignUpMutation,
} from '@/core/session';
import { sleep } from '@/core/sleep';
import { runAfterKeyboardDismiss } from '@/ui/hooks/runAfterKeyboardDismiss';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';

import { AuthErrorType } from './authErrors';
import { codeLength } from './PinVerificationStep';
import { useAuthSheets } from './useAuthSheets';

export type AuthMode = 'login' | 'signup';
export type AuthStep = 'phone' | 'pin' | 'retry';

type VerifiedCode = {
  phoneVerificationId: string;
  phoneVerificationCode: string;
  phoneNumber: string;
};

const { AMPLITUDE, BRAZE, FIREBASE, SINGULAR } = UserEventTarget;

/** Lets a sheet close before the call that its button has asked for. */
const sheetClosingMs = 500;

/** Signing in and up by phone number, from the first digit to the stored session. */
export function usePhoneAuth({ mode, focusPin }: { mode: AuthMode; focusPin: () => void }) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { storeSession } = useSession();
  const { rebootIfBooted, syncUserDataWithFetch } = useChannelTalkChat();
  const sheets = useAuthSheets();
  const { mutateAsync: verifyPhone } = usePhoneVerificationMutation();
  // One step with the number's normalisation, whose tables may have to be loaded first.
  const codeRequest = useMutation({
    meta: failureWords.byCaller,
    mutationFn: async (shownNumber: string) =>
      verifyPhone(await getLibPhoneNumber({ phoneNumber: shownNumber, country })),
  });
  const signIn = useSignInMutation();
  const signUp = useSignUpMutation();

  const [step, setStep] = useState<AuthStep>('phone');
  const [isPinTimerExpired, setIsPinTimerExpired] = useState(false);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [errorMessage, setErrorMessage] = useState<string>();
  const verificationId = useRef<string>(undefined);
  const isCodeWanted = useRef(false);
  /** The code may have led to a session that the app hasn't heard of, and then serves no more. */
  const isCodeSpent = useRef(false);

  const isSigning = signIn.isPending || signUp.isPending;

  const resetToPhoneStep = () => {
    isCodeWanted.current = false;
    runAfterKeyboardDismiss(() => {
      setPhoneNumber('');
      verificationId.current = undefined;
      setErrorMessage(undefined);
      setIsPinTimerExpired(false);
      setStep('phone');
    });
  };

  const requestVerificationCode = async (shownNumber: string) => {
    // Each request sends a message and counts towards the server's limit.
    if (codeRequest.isPending) return;
    userEvent.log('click_receive_verification_code_button', { source: mode }, [
      AMPLITUDE,
      FIREBASE,
      BRAZE,
    ]);
    setPhoneNumber(shownNumber);
    verificationId.current = undefined;
    isCodeWanted.current = true;
    try {
      const { data } = await codeRequest.mutateAsync(shownNumber);
      // The user has gone back meanwhile, and the number is gone.
      if (!isCodeWanted.current) return;
      verificationId.current = data.phoneVerificationId;
      isCodeSpent.current = false;
      runAfterKeyboardDismiss(() => {
        setErrorMessage(undefined);
        setIsPinTimerExpired(false);
        setStep('pin');
      });
    } catch (error) {
      const type = getErrorType(error);
      if (type === AuthErrorType.TOO_MANY_ATTEMPTS) sheets.openAttemptLimitSheet();
      else if (type === AuthErrorType.SIGN_UP_RESTRICTED) {
        sheets.openAuthErrorSheet({
          title: t('해당 번호는 재가입이 제한되었습니다.t'),
          description: t(
            '개인정보 처리방침에 따라 과거 정지 기록이 있는 계정은 탈퇴 완료 시점으로부터 6개월 동안 재가입이 제한됩니다.t',
          ),
        });
      } else sheets.openAuthErrorSheet();
    }
  };

  const expireCode = () =>
    runAfterKeyboardDismiss(() => {
      verificationId.current = undefined;
      setIsPinTimerExpired(true);
      setStep('phone');
    });

  /** What signing in and signing up are refused for alike; `title` says which of the two failed. */
  const tellRefusal = (error: unknown, title: string) => {
    const type = getErrorType(error);
    if (isAnswerLost(error)) isCodeSpent.current = true;
    if (type === AuthErrorType.TOO_MANY_ATTEMPTS) {
      sheets.openAttemptLimitSheet({ onConfirm: resetToPhoneStep });
    } else if (type === AuthErrorType.WRONG_CODE && isCodeSpent.current) {
      expireCode();
    } else if (type === AuthErrorType.WRONG_CODE) {
      setErrorMessage(t('인증번호가 맞지 않아요.t'));
      focusPin();
    } else {
      sheets.openAuthErrorSheet({ title, description: t('다시 시도해주세요.t') });
    }
  };

  const otherNumber = { label: t('다른 번호 입력.t'), onPress: resetToPhoneStep };

  const signUpWithCode = async (code: VerifiedCode) => {
    try {
      const { data } = await signUp.mutateAsync({
        phoneVerificationId: code.phoneVerificationId,
        phoneVerificationCode: code.phoneVerificationCode,
        loginAccountType: 'phone_number',
        loginAccountIdentification: code.phoneNumber,
      });
      if (data.userId) userEvent.updateUserProperties(String(data.userId), {});
      userEvent.log('acquisition', { type: 'new' }, [AMPLITUDE, BRAZE, SINGULAR]);
      userEvent.log('create_account', {}, [AMPLITUDE, BRAZE, FIREBASE, SINGULAR]);
      const { accessToken, refreshToken, userId, profileId } = data;
      const userState = 'sign_up_progressing';
      await storeSession({ accessToken, refreshToken, userId, profileId, userState });
    } catch (error) {
      const type = getErrorType(error);
      if (type === AuthErrorType.ALREADY_REGISTERED) {
        sheets.openChoiceSheet({
          title: `${t('{{value}}은(는).t', { value: phoneNumber })}\n${t('이미 가입된 번호에요.t')}`,
          primary: {
            label: t('해당 번호로 로그인.t'),
            onPress: () => {
              userEvent.log('click_login_existing_phone_number', {}, [AMPLITUDE]);
              void sleep(sheetClosingMs).then(() => signInWithCode(code));
            },
          },
          secondary: otherNumber,
        });
      } else tellRefusal(error, t('가입에 실패했어요.t'));
    }
  };

  const moveSupportTo = async (userId: number) => {
    if (await rebootIfBooted(userId)) syncUserDataWithFetch();
  };

  const signInWithCode = async (code: VerifiedCode) => {
    try {
      const { data } = await signIn.mutateAsync({
        phoneVerificationId: code.phoneVerificationId,
        phoneVerificationCode: code.phoneVerificationCode,
        loginAccountIdentification: code.phoneNumber,
      });
      const { accessToken, refreshToken, userState, userStateMeta, userId } = data;
      if (userId) {
        userEvent.updateUserProperties(String(userId), {});
        // Support can be reached without its copy of the user's data.
        moveSupportTo(userId).catch(() => undefined);
      }
      await storeSession({
        accessToken,
        refreshToken,
        userState,
        userStateMeta: userStateMeta ?? undefined,
        userId,
      });
    } catch (error) {
      const type = getErrorType(error);
      if (type === AuthErrorType.NO_ACCOUNT) {
        sheets.openChoiceSheet({
          title: `${t('{{value}}로.t', { value: phoneNumber })}\n${t('가입된 계정이 없어요.t')}`,
          primary: {
            label: t('해당 전화번호로 시작하기.t'),
            onPress: () => void sleep(sheetClosingMs).then(() => signUpWithCode(code)),
          },
          secondary: otherNumber,
        });
      } else if (type === AuthErrorType.SUSPENDED) {
        sheets.openAuthErrorSheet({
          title: t('해당 번호는 이용정지 되었습니다.t'),
          description: t(
            '개인정보 처리방침에 따라 과거 정지 기록이 있는 계정은 탈퇴 완료 시점으로부터 6개월 동안 재가입이 제한됩니다.t',
          ),
          onConfirm: resetToPhoneStep,
        });
      } else tellRefusal(error, t('로그인에 실패했어요.t'));
    }
  };

  const changeCode = async (phoneVerificationCode: string) => {
    if (phoneVerificationCode.length !== codeLength || isSigning || codeRequest.isPending) {
      setErrorMessage(undefined);
      return;
    }
    userEvent.log('complete_input_phone_verification_code', { source: mode }, [
      AMPLITUDE,
      BRAZE,
      FIREBASE,
    ]);
    const number = await getLibPhoneNumber({ phoneNumber, country });
    if (!verificationId.current) return;
    const code = {
      phoneVerificationId: verificationId.current,
      phoneVerificationCode,
      phoneNumber: number.phoneNumber,
    };
    await (mode === 'signup' ? signUpWithCode(code) : signInWithCode(code));
  };

  return {
    step,
    phoneNumber,
    errorMessage,
    isPinTimerExpired,
    isRequesting: codeRequest.isPending,
    isSigning,
    openHelp: sheets.openHelp,
    resetToPhoneStep,
    requestVerificationCode,
    changeCode,
    expireCode,
    openRetryGuide: () => setStep('retry'),
    returnToPhoneStep: () => setStep('phone'),
  };
}
