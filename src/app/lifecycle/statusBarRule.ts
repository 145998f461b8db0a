import { convertToScreenName } from '@/core/navigation/convertToScreenName';
import { ScreenName } from '@/core/navigation/ScreenName';

type BarStyle = 'light-content' | 'dark-content';

/** Screens that set the bar themselves. */
const untouched: readonly string[] = [
  ScreenName.RatingTabScreen,
  ScreenName.TolvaneProfileCardScreen,
];

/** Screens whose upper edge is dark. */
const dark: readonly string[] = [
  ScreenName.IntroScreen,
  ScreenName.LivenessScreen,
  ScreenName.BlockingFriendScreen,
];

export function getStatusBarStyle(path: string): BarStyle | undefined {
  const screenName = convertToScreenName(path);
  if (untouched.includes(screenName)) return undefined;
  return dark.includes(screenName) ? 'light-content' : 'dark-content';
}
