import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import type { PropsWithChildren } from 'react';

import { queryClient, useDataSource } from '@/core/api';
import { useChatSession } from '@/core/chat/useChatSession';
import { useCountry } from '@/core/market';
import type { Country } from '@/core/market';
import { firebaseMessaging } from '@/core/push';
import {
  changeGatewayState,
  followStoredUser,
  hasSigninUserSession as isSignedIn,
  isDeletedElsewhere,
  SessionContext,
  sessionStore,
  signOut,
  useInitData,
} from '@/core/session';
import type { Session } from '@/core/session';
import { supportMessenger } from '@/platform/support-messenger';

import { SessionNetworkErrorView } from './SessionNetworkErrorView';
import { useSessionRestore } from './useSessionRestore';

/** Holds who the user is. Nothing below is shown until the stored session is back or refused. */
export function SessionProvider({ children }: PropsWithChildren) {
  const { apiClient } = useDataSource();
  const { activateGuestMode, getStoredCountry, isJapan, updateCountry } = useCountry();
  const { disconnectChat, setChatUserId } = useChatSession();

  const record = useSyncExternalStore(sessionStore.subscribe, sessionStore.get, sessionStore.get);
  const hasSigninUserSession = isSignedIn(record);

  const endSession: Session['revokeSession'] = (options) =>
    signOut(
      {
        client: apiClient,
        session: sessionStore,
        activateGuestMode,
        deletePushToken: () => firebaseMessaging.deleteToken(),
        disconnectChat,
        shutdownSupport: () => supportMessenger.shutdown(),
      },
      options,
    );
  const { phase, handleRetryInitToken, handleSignOut } = useSessionRestore(endSession);

  const revokeSession: Session['revokeSession'] = async (options) => {
    // What is stored may be the next user's by now.
    await followStoredUser();
    await endSession(options);
  };

  const storeSession: Session['storeSession'] = async (fields) => {
    const held = sessionStore.get();
    if (isDeletedElsewhere(held, fields)) return revokeSession();
    if (fields.userState) changeGatewayState(queryClient, fields.userState);
    const isTakenBack = held.userState === 'delete_pending' && isSignedIn({ ...held, ...fields });
    sessionStore.store(isTakenBack ? { userStateMeta: undefined, ...fields } : fields);
  };
  const { initData } = useInitData({ enabled: hasSigninUserSession, storeSession });

  const { userId, userState } = record;
  useEffect(() => {
    if (userId !== undefined) setChatUserId(`mirvo_${userId}`);
  }, [setChatUserId, userId]);

  useEffect(() => {
    if (userState === 'review') void sessionStore.setApprovalWait(true);
  }, [userState]);

  const followProfile = useEffectEvent(async (country: Country) => {
    await followStoredUser();
    const stored = await getStoredCountry().catch(() => undefined);
    if (stored !== country) updateCountry(country);
  });
  const country = initData?.myProfile.data.profile.country;
  useEffect(() => {
    if (country) void followProfile(country);
  }, [country]);

  if (phase === 'restoring') return null;
  if (phase === 'unreachable') {
    return <SessionNetworkErrorView onRetry={handleRetryInitToken} onSignOut={handleSignOut} />;
  }

  const session: Session = {
    ...record,
    hasSigninUserSession,
    isSubscriptionAvailable: isJapan && record.gender === 'M',
    initData,
    storeSession,
    revokeSession,
    changeState: sessionStore.changeState,
    setSignupApprovalWaitingState: sessionStore.setApprovalWait,
  };
  return <SessionContext.Provider value={session}>{children}</SessionContext.Provider>;
}
