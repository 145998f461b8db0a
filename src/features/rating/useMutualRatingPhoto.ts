import { useAtom } from 'jotai';

import { createVolatileAtom } from '@/core/session/volatileAtom';

const photoAtom = createVolatileAtom<string | null>(null);

/** Hands the photo of someone who rated back highly from the rating deck to the station tab. */
export function useMutualRatingPhoto() {
  const [photo, setPhoto] = useAtom(photoAtom);
  return { photo, setPhoto };
}
