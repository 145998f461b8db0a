import { createContext, useContext } from 'react';

import type { CallState } from '@/core/api/ApiClient';
import { DevError } from '@/core/errors';

import type { SessionRecord } from './session';
import type { SessionSnapshot } from './sessionStore';
import type { InitData } from './useInitData';

export type SignOutOptions = {
  /** The account is being deleted, and its sessions with it. */
  isDeleteAccount?: boolean;
  /** The server has ended the session by itself. */
  isRefused?: boolean;
};

export type Session = SessionSnapshot & {
  hasSigninUserSession: boolean;
  /** Subscriptions are offered to men in Japan. */
  isSubscriptionAvailable: boolean;
  initData?: InitData;
  /** Takes over the named fields; complete once they are held. */
  storeSession: (fields: Partial<SessionRecord>) => Promise<void>;
  /** Signs out, within seconds whatever the server does. */
  revokeSession: (options?: SignOutOptions) => Promise<void>;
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
