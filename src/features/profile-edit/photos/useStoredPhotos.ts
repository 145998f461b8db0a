import { useEffect, useState } from 'react';

import type { PickerAsset } from '@/core/photo';
import { useMyProfile } from '@/core/session';

import { convertImagePathToAsset, createStoredAsset } from './convertImagePathToAsset';

/** The server's picture for profiles without a photo. */
const DEFAULT_PICTURE = 'default_profile_image.jpg';

/**
 * A photo that can't be loaded now keeps its place: without it, the next change would take it off the
 * profile.
 */
async function loadPhoto(path: string): Promise<PickerAsset> {
  const asset = await convertImagePathToAsset(path).catch(() =>
    createStoredAsset(path, { width: 0, height: 0 }),
  );
  return { ...asset, isUploaded: true };
}

/**
 * The photos that the profile has, ready for the picker; fetched anew at each opening. While they are
 * loading, nothing may be saved: the profile would lose them.
 */
export function useStoredPhotos(): { storedPhotos: PickerAsset[]; isLoading: boolean } {
  const { data: myProfile } = useMyProfile({ enabled: true, staleTime: 0 });
  const [loaded, setLoaded] = useState<{ list: string; photos: PickerAsset[] }>({
    list: '',
    photos: [],
  });

  const paths = (myProfile?.data.profile.images ?? [])
    .map(({ path }) => path)
    .filter((path) => !path.endsWith(DEFAULT_PICTURE));
  // A fetch that brings the same photos changes nothing, though its list is a new one.
  const list = JSON.stringify(paths);

  useEffect(() => {
    let isOutdated = false;
    void Promise.all((JSON.parse(list) as string[]).map(loadPhoto)).then((photos) => {
      if (!isOutdated) setLoaded({ list, photos });
    });
    return () => {
      isOutdated = true;
    };
  }, [list]);

  return { storedPhotos: loaded.photos, isLoading: !myProfile || loaded.list !== list };
}
