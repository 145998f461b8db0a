import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

import { SheetAvatar } from './SheetAvatar';

type ProfileComponentProps = PropsWithChildren<{ profile: { imageUrl?: string; name: string } }>;

/** A person above a sheet's title. Children lie in the picture's box and may overlap its edge. */
export function ProfileComponent({ profile, children }: ProfileComponentProps) {
  return (
    <View style={styles.profile}>
      <SheetAvatar imageUrl={profile.imageUrl} size={96}>
        {children}
      </SheetAvatar>
      <Typography variant="bigBody2Sb" align="center" numberOfLines={1}>
        {profile.name}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  profile: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 16,
  },
});
