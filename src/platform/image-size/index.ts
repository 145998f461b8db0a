import { Image } from 'react-native';

import type { ImageSize } from './types';

export const getImageSize = (uri: string): Promise<ImageSize> => Image.getSize(uri);

export type { ImageSize } from './types';
