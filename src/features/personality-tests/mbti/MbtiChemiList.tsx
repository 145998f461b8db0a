import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { getMbti } from '@/ui/components/getMbti';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { chemistryListStyles, type MbtiChemistryItem } from './buildMbtiResult';

const ICON_SIZE = 50;

type CellProps = { item: MbtiChemistryItem; isMine: boolean };

function Cell({ item: { matchCode, title, backgroundColor }, isMine }: CellProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.place}>
      <View style={[styles.cell, { backgroundColor }]}>
        <View style={styles.icon}>{getMbti(matchCode, ICON_SIZE)?.icon?.()}</View>
        <Typography variant="body1B">{title}</Typography>
        {isMine && (
          <View style={styles.badge}>
            <Typography
              fontFamily="PretendardExtraBold"
              fontSize={12}
              lineHeight={16}
              color={MirvoColor.PureWhite}
            >
              {t('나.t')}
            </Typography>
          </View>
        )}
      </View>
    </View>
  );
}

type MbtiChemiListProps = {
  mbti: string;
  mbtiItems: readonly MbtiChemistryItem[];
  /** The viewer's own type, which is marked. */
  myMbti?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How a type gets on with all sixteen. */
export function MbtiChemiList({ mbti, mbtiItems, myMbti, containerStyle }: MbtiChemiListProps) {
  const { t } = useTranslation();
  return (
    <View style={[styles.block, containerStyle]}>
      <Typography variant="subtitleSb" role="heading" style={styles.title}>
        {t('{{mbti}}와 다른 MBTI 궁합.t', { mbti })}
      </Typography>
      <View style={styles.chart}>
        <View style={styles.grid}>
          {mbtiItems.map((item) => (
            <Cell key={item.matchCode} item={item} isMine={item.matchCode === myMbti} />
          ))}
        </View>
        <View style={styles.legend}>
          {Object.values(chemistryListStyles).map(({ backgroundColor, color, title }) => (
            <View key={title} style={styles.grade}>
              <View style={[styles.mark, { backgroundColor }]} />
              <Typography variant="caption2LinkSb" color={color}>
                {title}
              </Typography>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const GAP = 4;

const styles = StyleSheet.create({
  block: { gap: 16, marginTop: 32, paddingHorizontal: 16 },
  title: { textTransform: 'uppercase' },
  /** Keeps the cells small in wide windows. */
  chart: { gap: 16, width: '100%', maxWidth: 480 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  place: { width: '25%', padding: GAP / 2 },
  cell: { alignItems: 'center', aspectRatio: 83 / 104, paddingBottom: 10, borderRadius: 12 },
  icon: { flex: 1, justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 9,
    backgroundColor: MirvoColor.PureBlack,
  },
  legend: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  grade: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mark: { width: 12, height: 12, borderRadius: 4 },
});
