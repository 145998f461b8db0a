import { ImageManipulator } from 'expo-image-manipulator';

import type { ImageContext } from './types';

// The package works in browsers too, where its types name the class in place of the object.
const manipulator = ImageManipulator as unknown as { manipulate: (uri: string) => ImageContext };

export const manipulateImage = (uri: string): ImageContext => manipulator.manipulate(uri);
