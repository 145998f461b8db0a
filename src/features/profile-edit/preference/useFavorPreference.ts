import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import type { ProfilePreference } from '@/core/api/records/profile';
import { debounce } from '@/core/debounce';
import { useCountry } from '@/core/market';
import { useOptimisticProfileUpdate } from '@/core/profile/useOptimisticProfileUpdate';

import { useEditToasts } from '../useEditToasts';
import { useSpacedName } from '../useSpacedName';
import { DEFAULT_MAX_AGE, DEFAULT_MIN_AGE } from './ageRange';

type Preference = Partial<ProfilePreference>;

const PAUSE_MS = 500;

/** Each saving sends all of it; only Japan has areas. */
const getPending = (stored: Preference | undefined, isJapan: boolean): Preference =>
  stored
    ? {
        genders: stored.genders,
        minAge: stored.minAge,
        maxAge: stored.maxAge,
        ...(isJapan && { geolocation: stored.geolocation }),
      }
    : { minAge: DEFAULT_MIN_AGE, maxAge: DEFAULT_MAX_AGE };

/**
 * Takes the changes of whom the user wants to meet. They are saved together once the user pauses, and at
 * the latest when the screen goes. Later news of the `stored` preference don't touch them.
 */
export function useFavorPreference(stored: Preference | undefined) {
  const { isJapan } = useCountry();
  const { t } = useTranslation();
  const updateProfile = useOptimisticProfileUpdate();
  const { showFailed } = useEditToasts();
  const spaced = useSpacedName();
  const [save] = useState(() =>
    debounce(
      (preference: Preference) =>
        updateProfile({
          payload: { preference },
          apply: (profile) => ({
            ...profile,
            preference: { ...profile.preference, ...preference },
          }),
          onError: () => showFailed(spaced(t('선호 설정.t'))),
        }),
      PAUSE_MS,
    ),
  );
  useEffect(() => save.flush, [save]);

  const pending = useRef(getPending(stored, isJapan));
  return (change: Preference) => {
    pending.current = { ...pending.current, ...change };
    save(pending.current);
  };
}
