import { Image } from 'expo-image';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Illustration } from '@/ui/illustrations';

type SheetAvatarProps = PropsWithChildren<{ imageUrl?: string; size: number }>;

/** A round picture over the placeholder that stays when it can't be loaded. */
export function SheetAvatar({ imageUrl, size, children }: SheetAvatarProps) {
  return (
    <View style={{ width: size, height: size }}>
      <Illustration type="CirclePerson" width={size} height={size} />
      {imageUrl !== undefined && (
        <Image
          aria-hidden
          source={imageUrl}
          contentFit="cover"
          // A mouse would drag the picture instead of the sheet.
          draggable={false}
          style={[StyleSheet.absoluteFill, { borderRadius: size / 2 }]}
        />
      )}
      {children}
    </View>
  );
}
