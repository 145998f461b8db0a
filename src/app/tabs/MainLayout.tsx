import { useEffect } from 'react';

import { useMessageActions } from '@/app/messages/useMessageActions';
import { userEvent, UserEventTarget } from '@/core/analytics';
import { useCountry } from '@/core/market';

import { MainBottomTabScreensJP, MainBottomTabScreensKR } from './MainBottomTabScreens';

/** The signed-in user's home. */
export function MainLayout() {
  const { isKorea } = useCountry();
  useMessageActions();

  useEffect(() => userEvent.log('enter_main_page', {}, Object.values(UserEventTarget)), []);

  return isKorea ? <MainBottomTabScreensKR /> : <MainBottomTabScreensJP />;
}
