import { useEffect } from 'react';
import type { PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { animate } from '@/platform/motion';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Tooltip } from '@/ui/components/Tooltip';
import { useAnimatedValue } from '@/ui/hooks/useAnimatedValue';
import { MirvoColor } from '@/ui/tokens/colors';

import { jpSignUpEntryFunnelAtom } from '../state/signupAtoms';
import { usePersistedAtom } from '../state/usePersistedAtom';

type FadeIn = { fadeInDuration?: number };

const slideDistance = 200;

/** Slides its buttons in from below the screen's edge. */
function IntroActionButtonBox({ fadeInDuration = 0, children }: PropsWithChildren<FadeIn>) {
  const { bottom } = useSafeAreaInsets();
  const offset = useAnimatedValue(slideDistance);

  useEffect(() => {
    animate(offset, 0, { duration: fadeInDuration });
  }, [offset, fadeInDuration]);

  const slide = { bottom: bottom + 8, transform: [{ translateY: offset }] };
  return <Animated.View style={[styles.box, slide]}>{children}</Animated.View>;
}

const openLogin = () => safeRouter.push(ScreenName.LoginScreen);

function ActionButtonsKR({ fadeInDuration }: FadeIn) {
  const { t } = useTranslation();
  return (
    <IntroActionButtonBox fadeInDuration={fadeInDuration}>
      <MirvoButton size="large" onPress={() => safeRouter.push(ScreenName.SignupScreen)}>
        {t('시작하기.t')}
      </MirvoButton>
      <MirvoButton type="text" size="large" textStyle={styles.lightText} onPress={openLogin}>
        {t('이미 계정이 있어요.t')}
      </MirvoButton>
    </IntroActionButtonBox>
  );
}

function ActionButtonsJP({ fadeInDuration }: FadeIn) {
  const { t } = useTranslation();
  const { setValue: setFunnel } = usePersistedAtom(jpSignUpEntryFunnelAtom);
  const startMbtiTest = () => {
    userEvent.log('click_start_mbti_test_button', {}, [UserEventTarget.AMPLITUDE]);
    setFunnel('mbti-funnel');
    safeRouter.push({
      pathname: ScreenName.ProfileEditWebViewScreen,
      params: { mode: 'gender-only' },
    });
  };
  const logIn = () => {
    userEvent.log('click_login_jp', {}, [UserEventTarget.AMPLITUDE]);
    setFunnel('login');
    openLogin();
  };
  return (
    <IntroActionButtonBox fadeInDuration={fadeInDuration}>
      <MirvoButton size="large" onPress={startMbtiTest}>
        {t('무료로 MBTI 진단하기.t')}
      </MirvoButton>
      <Tooltip
        visible
        message={t('처음 이용하시나요?.t')}
        direction="down"
        arrowOffset={32}
        arrowColor={MirvoColor.MirvoPalePurple}
        arrowStrokeColor={MirvoColor.MirvoPalePurple}
        style={styles.hint}
        bubbleStyle={styles.hintBubble}
        textStyle={{ color: MirvoColor.MirvoPurple }}
        onPress={startMbtiTest}
      />
      <MirvoButton
        size="large"
        style={{ backgroundColor: MirvoColor.White }}
        textStyle={{ color: MirvoColor.Black }}
        onPress={logIn}
      >
        {t('로그인.t')}
      </MirvoButton>
    </IntroActionButtonBox>
  );
}

/** The ways into the app, which differ by market. */
export function ActionButtons(props: FadeIn) {
  const { isJapan } = useCountry();
  return isJapan ? <ActionButtonsJP {...props} /> : <ActionButtonsKR {...props} />;
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: 16, right: 16, gap: 8 },
  lightText: { color: MirvoColor.White },
  // Low enough to end at the button's edge, so that only the arrow reaches into it.
  hintBubble: { paddingVertical: 6, backgroundColor: MirvoColor.MirvoPalePurple },
  hint: { position: 'absolute', left: 12, top: -34, alignSelf: 'flex-start' },
});
