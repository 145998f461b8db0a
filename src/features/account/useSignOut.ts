import { useSession } from '@/core/session';
import { useGlobalLoading } from '@/ui/overlays';

/** Gives the ordinary sign-out for a button of its own: the veil stands while the server is told. */
export function useSignOut() {
  const { revokeSession } = useSession();
  const veil = useGlobalLoading();
  return async () => {
    veil.open();
    try {
      await revokeSession();
    } finally {
      veil.close();
    }
  };
}
