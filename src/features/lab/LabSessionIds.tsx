import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session';
import { useCopyUserId } from '@/features/account/useCopyUserId';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

/** Who is signed in; a tap copies the number. */
export function LabSessionIds() {
  const { userId, profileId } = useSession();
  const copyId = useCopyUserId();
  const ids = [
    { label: 'user id', value: userId },
    { label: 'profile id', value: profileId },
  ];
  return (
    <View style={styles.row}>
      {ids.map(({ label, value }) => (
        <Touchable
          key={label}
          label={`${label} ${value ?? '-'}`}
          disabled={value === undefined}
          style={styles.chip}
          onPress={() => void copyId(String(value))}
        >
          <Typography variant="caption1M" color="black-op-40">
            {label}
          </Typography>
          <Typography variant="body2Sb">{value ?? '-'}</Typography>
          <Icon name="CopyOutlined" size={16} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
});
