import { useEffect } from 'react';

import { useDataSource } from '@/core/api';
import { useSession } from '@/core/session';

import { firebaseMessaging } from './firebaseMessaging';

/**
 * Tells the server where to send this user's push messages: at the start of every signed-in session
 * and at each renewal of the token. A guest's upload would be refused, so there is none.
 */
export function usePushTokenUpload(): void {
  const { apiClient } = useDataSource();
  const { hasSigninUserSession, userId } = useSession();

  useEffect(() => {
    if (!hasSigninUserSession) return;
    let isCurrent = true;
    let uploaded: string | undefined;

    // Fetching the first token also counts as a renewal, which must not upload it twice.
    function upload(token: string) {
      if (!isCurrent || token === uploaded) return;
      uploaded = token;
      // The next renewal or session uploads again.
      apiClient.setting.putNotificationToken(token).catch(() => undefined);
    }

    const stopListening = firebaseMessaging.onTokenRefresh(upload);
    firebaseMessaging.getToken().then(upload, () => undefined);
    return () => {
      isCurrent = false;
      stopListening();
    };
  }, [apiClient, hasSigninUserSession, userId]);
}
