import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { useSplash } from '@/core/splash/useSplash';
import { Logo } from '@/ui/illustrations/Logo';
import { MirvoColor } from '@/ui/tokens/colors';

import { ActionButtons } from './IntroActionButtons';
import { IntroAnimation } from './IntroAnimation';

const fadeInDuration = 300;

/** The first screen of everyone without an account on this device. */
export function IntroScreen() {
  const { height } = useWindowDimensions();
  const { country, selectByCountry } = useCountry();
  const { isSplashFinished, hideSplash } = useSplash();

  const enter = useEffectEvent(() => {
    userEvent.putUserProperties({ country });
    userEvent.log('view_intro_page', {}, [UserEventTarget.AMPLITUDE]);
    hideSplash();
  });
  useEffect(() => {
    if (isSplashFinished) enter();
  }, [isSplashFinished]);

  const logo = selectByCountry({
    KR: { width: 128, height: 60, top: (height * 336) / 812 },
    JP: { width: 204, height: 52, top: (height * 311) / 812 },
  });
  return (
    <View style={styles.screen}>
      <IntroAnimation fadeInDuration={fadeInDuration} />
      <View style={[styles.logo, { top: logo.top }]}>
        <Logo market={country} color={MirvoColor.White} width={logo.width} height={logo.height} />
      </View>
      {isSplashFinished && <ActionButtons fadeInDuration={fadeInDuration} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.MirvoPurple },
  logo: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
