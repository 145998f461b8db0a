import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

type ProfileEditScreenTitleProps = { title: string; description?: string };

/** Heads the editors of the profile's fields. */
export const ProfileEditScreenTitle = ({ title, description }: ProfileEditScreenTitleProps) => (
  <View style={styles.block}>
    <Typography variant="titleB" role="heading">
      {title}
    </Typography>
    {description !== undefined && (
      <Typography variant="bigBody3M" color="black-op-40">
        {description}
      </Typography>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
});
