import { useFocusEffect } from 'expo-router';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

/** Leads to the home tab: back to it where the tabs are open already, or they would stand there twice. */
const goHome = () => safeRouter.dismissTo(ScreenName.HomeTabScreen);

/** Where links lead that only open the app. */
export function RootPage() {
  useFocusEffect(goHome);
  return null;
}
