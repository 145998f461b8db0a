/*
 * Puts the gallery's frame around whichever child route Slot renders.
 */
import { Slot } from 'expo-router';

import { GalleryFrame } from '../GalleryFrame';

export default function GalleryLayout() {
  return (
    <GalleryFrame>
      <Slot />
    </GalleryFrame>
  );
}
