import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';
import { ProfileComponent } from '@/ui/sheets/bodies/ProfileComponent';

export type Person = { imageUrl?: string; nickname: string };

/** The header of a sheet about a person; without one, the caller's own header. */
export function personHeader(
  person: Person | undefined,
  otherHeader?: ReactElement,
  badge?: ReactElement,
): ReactElement | undefined {
  if (!person) return otherHeader;
  return (
    <ProfileComponent profile={{ imageUrl: person.imageUrl, name: person.nickname }}>
      {badge}
    </ProfileComponent>
  );
}

/** Lies over the lower right of the person's picture. */
export const SparkBadge = () => (
  <View style={styles.badge}>
    <Icon name="SparkFilled" size={16} color={MirvoColor.White} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: -3,
    bottom: -3,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: 18,
    borderColor: MirvoColor.White,
    backgroundColor: MirvoColor.MirvoPurple,
  },
});
