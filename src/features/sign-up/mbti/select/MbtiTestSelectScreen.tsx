import { UserEventTarget } from '@/core/analytics';

import { useViewLog } from '../../useViewLog';
import { MbtiTestSelect } from './MbtiTestSelect';

const { AMPLITUDE, BRAZE, FIREBASE } = UserEventTarget;

export function MbtiTestSelectScreen() {
  useViewLog('view_signup_mbti_page', AMPLITUDE, FIREBASE, BRAZE);
  return <MbtiTestSelect />;
}
