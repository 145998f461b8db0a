import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Chip } from '@/ui/components/Chip';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import type { TestListEntry } from './createTestSections';

const SIDE_INSET = 16;
const PICTURE = { width: 343, height: 160 };
const MAX_WIDTH = 480;

type TestListCardProps = {
  test: TestListEntry;
  /** Left out while nobody knows it. */
  participantCount: number | undefined;
  onPress: (test: TestListEntry) => void;
};

export function TestListCard({ test, participantCount, onPress }: TestListCardProps) {
  const { t } = useTranslation();
  const { isJapan } = useCountry();
  const width = Math.min(useWindowDimensions().width - 2 * SIDE_INSET, MAX_WIDTH);
  const title = t('{{value}} 문답.t', { value: test.getCategoryName(isJapan) });
  const participants =
    participantCount === undefined
      ? ''
      : t('{{value}}명 참여.t', { value: participantCount.toLocaleString() });
  const done = t('참여 완료.t');
  return (
    <Touchable
      label={[title, participants, test.isCompleted && done].filter(Boolean).join(', ')}
      onPress={() => onPress(test)}
      style={({ pressed }) => [styles.card, { width }, pressed && styles.pressed]}
    >
      <View style={styles.picture}>
        {test.largeCard({ width, height: (width * PICTURE.height) / PICTURE.width })}
        {test.isNew && (
          <View style={styles.newBadge}>
            <Illustration type="NewPinkBadge" width={48} height={22} />
          </View>
        )}
      </View>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Typography variant="bigBody1B">{title}</Typography>
          <Typography variant="caption1LinkSb" color="black-op-40">
            {participants}
          </Typography>
        </View>
        {test.isCompleted && (
          <Chip
            label={done}
            color="mirvo-purple"
            leftIcon={<Icon name="CheckOutlined" size={14} color={MirvoColor.MirvoPurple} />}
            containerStyle={styles.done}
          />
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: SIDE_INSET, marginBottom: 24, gap: 12 },
  pressed: { opacity: 0.6 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  newBadge: { position: 'absolute', top: 12, right: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 2 },
  done: {
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: MirvoColor.MirvoPalePurple,
  },
});
