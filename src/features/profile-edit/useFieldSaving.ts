import { useNavigation } from 'expo-router';
import { useRef } from 'react';

import type { MyProfileProperty } from '@/core/api/records/profile';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { sleep } from '@/core/sleep';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';

import { useEditToasts } from './useEditToasts';

/** The toast shows before the screen goes. */
const LEAVING_DELAY_MS = 100;

/** Saves one field of the profile, tells how it went and leaves the editor if it went well. */
export function useFieldSaving(fieldName: string) {
  const { updateProfile } = useProfileMutation();
  const { showSaved, showFailed } = useEditToasts();
  const navigation = useNavigation();
  const leave = useLeaveScreen();
  /** Until the screen has gone: a second press may come before the first has been drawn. */
  const isBusy = useRef(false);

  const save = async (property: Partial<MyProfileProperty>) => {
    if (isBusy.current) return;
    isBusy.current = true;
    try {
      await updateProfile.mutateAsync({ property });
    } catch {
      isBusy.current = false;
      showFailed(fieldName);
      return;
    }
    // Who comes back to an editor that another screen had covered goes on with it.
    const isSeen = navigation.isFocused();
    showSaved(fieldName);
    await sleep(LEAVING_DELAY_MS);
    if (!isSeen || !leave()) isBusy.current = false;
  };

  return {
    save,
    isSaving: updateProfile.isPending,
    /** The server may hold what it was last sent, whatever the profile shows. */
    isUnsure: updateProfile.isError,
    leave,
  };
}
