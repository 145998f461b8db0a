import { useFocusEffect } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';
import { useSplash } from '@/core/splash/useSplash';
import { MirvoLogo } from '@/ui/components/MirvoLogo';
import { MirvoColor } from '@/ui/tokens/colors';

import { resetAllSignupAtoms } from '../state/signupAtoms';
import { ActionButtons } from './IntroActionButtons';
import { IntroAnimation } from './IntroAnimation';

const fadeInDuration = 300;

/** The first screen of everyone without an account on this device. */
export function IntroScreen() {
  const { height } = useWindowDimensions();
  const { country, selectByCountry } = useCountry();
  const { isSplashFinished, hideSplash } = useSplash();

  // Whoever comes back here begins anew.
  useFocusEffect(resetAllSignupAtoms);

  const enter = useEffectEvent(() => {
    userEvent.putUserProperties({ country });
    userEvent.log('view_intro_page', {}, [UserEventTarget.AMPLITUDE]);
    hideSplash();
  });
  useEffect(() => {
    if (isSplashFinished) enter();
  }, [isSplashFinished]);

  const logoTop = (height * selectByCountry({ KR: 336, JP: 311 })) / 812;
  return (
    <View style={styles.screen}>
      <IntroAnimation fadeInDuration={fadeInDuration} />
      <View style={[styles.logo, { top: logoTop }]}>
        <MirvoLogo
          color={MirvoColor.White}
          width={{ KR: 128, JP: 204 }}
          height={{ KR: 60, JP: 52 }}
        />
      </View>
      {isSplashFinished && <ActionButtons fadeInDuration={fadeInDuration} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.MirvoPurple },
  logo: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
