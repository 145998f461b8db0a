import { createContext, useContext } from 'react';

import type { CallState } from '@/core/api/ApiClient';
import { DevError } from '@/core/errors';

import type { SessionRecord } from './session';
import type { SessionSnapshot } from './sessionStore';
import type { InitData } from './useInitData';

export type Session = SessionSnapshot & {
  hasSigninUserSession: boolean;
  /** Subscriptions are offered to men in Japan. */
  isSubscriptionAvailable: boolean;
  initData?: InitData;
  /** Takes over the named fields; complete once they are held. */
  storeSession: (fields: Partial<SessionRecord>) => Promise<void>;
  /** Signs out. An account that is being deleted has no session left at the server. */
  revokeSession: (options?: { isDeleteAccount?: boolean }) => Promise<void>;
  /** "refreshing" has the tokens renewed. */
  changeState: (state: CallState) => void;
  setSignupApprovalWaitingState: (isWaiting: boolean) => Promise<void>;
};

export const SessionContext = createContext<Session | undefined>(undefined);

export function useSession(): Session {
  const session = useContext(SessionContext);
  if (!session) throw new DevError('useSession must be used within SessionProvider');
  return session;
}
