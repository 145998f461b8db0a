import splashJp from '@/assets/animations/splash-jp.json';
import splashKr from '@/assets/animations/splash-kr.json';
import { useCountry } from '@/core/market';
import { Animation } from '@/platform/animation';
import type { AnimationProps } from '@/platform/animation/types';

/** The market's splash animation; its settings are the player's. */
export function MirvoSplashView(props: Omit<AnimationProps, 'source'>) {
  const { selectByCountry } = useCountry();
  return <Animation {...props} source={selectByCountry({ KR: splashKr, JP: splashJp })} />;
}
