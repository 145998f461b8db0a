import { useEffect } from 'react';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { MyPageContainer } from './MyPageContainer';

const targets = [UserEventTarget.AMPLITUDE, UserEventTarget.FIREBASE, UserEventTarget.BRAZE];

export function MyPageTabScreen() {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) userEvent.log('enter_my_page', {}, targets);
  }, [isFocused]);
  return <MyPageContainer />;
}
