import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { SyncResult } from '@/core/api/records/person';
import {
  getSortedQnaResults,
  type QnaResult,
} from '@/people/personality-tests/getSortedQnaResults';
import { getMbti } from '@/ui/components/getMbti';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { ProfileCardSection } from './ProfileCardSection';

type Badge = { color: ColorInput; backgroundColor: string };

const badges = new Map<string, Badge>([
  ['GOOD', { color: '#05BA5D', backgroundColor: 'rgba(5, 186, 93, 0.1)' }],
  ['SOSO', { color: '#FFC530', backgroundColor: 'rgba(255, 197, 48, 0.1)' }],
  ['BAD', { color: '#EF3F3F', backgroundColor: 'rgba(239, 63, 63, 0.05)' }],
]);

const ICON_SIZE = 22;

function ResultRow({ result, mbti }: { result: QnaResult; mbti?: string }) {
  const { t } = useTranslation();
  const { categoryType, titlePair, comment, simpleIcon, getCategoryName } = result;
  const rating = (result.rating ?? '').toUpperCase();
  const badge = badges.get(rating);
  const item = getCategoryName().split(' ')[0];
  const title =
    categoryType === 'toki' ? t('두근두근 매치.t') : titlePair || t('{{item}} 궁합.t', { item });
  return (
    <View style={styles.row}>
      <View style={styles.disc}>
        {simpleIcon
          ? simpleIcon({ width: ICON_SIZE, height: ICON_SIZE })
          : getMbti(mbti, ICON_SIZE)?.smallIcon?.()}
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <Typography variant="body1B" style={styles.titleText}>
            {title}
          </Typography>
          {badge && (
            <View style={[styles.badge, { backgroundColor: badge.backgroundColor }]}>
              <Typography variant="caption2LinkSb" color={badge.color}>
                {rating}
              </Typography>
            </View>
          )}
        </View>
        {comment ? (
          <Typography variant="caption2LinkSb" color="black-op-40">
            {comment}
          </Typography>
        ) : null}
      </View>
    </View>
  );
}

type ProfileCardSyncQuestionSectionProps = {
  /** The person's type, in lower case. */
  mbti?: string;
  syncAnswers?: Record<string, SyncResult>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** How well the viewer and the person fit, test by test. */
export function ProfileCardSyncQuestionSection({
  mbti,
  syncAnswers,
  containerStyle,
}: ProfileCardSyncQuestionSectionProps) {
  const { t } = useTranslation();
  const results = getSortedQnaResults({ syncAnswers });
  if (results.length === 0) return null;
  return (
    <ProfileCardSection
      title={t('나와의 궁합.t')}
      containerStyle={containerStyle}
      bodyStyle={styles.body}
    >
      {results.map((result) => (
        <ResultRow key={result.categoryType} result={result} mbti={mbti} />
      ))}
    </ProfileCardSection>
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingHorizontal: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  disc: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  titleText: { flexShrink: 1 },
  badge: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 6 },
});
