import { useQuery } from '@tanstack/react-query';

import { photoLibrary } from '@/platform/photo-library';

/** The library is on the device: nothing here waits for a network. */
export const onDevice = { networkMode: 'always' } as const;

/** Whether the library can be read; the platform asks the user while that is open. */
export const useMediaLibraryPermissions = () =>
  useQuery({
    ...onDevice,
    queryKey: ['media', 'permission', 'mediaLibrary'],
    queryFn: () => photoLibrary.requestAccess(),
  });
