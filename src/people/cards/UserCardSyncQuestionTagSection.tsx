import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { getMbti } from '@/ui/components/getMbti';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { photoText } from '@/ui/tokens/photoText';
import type { TextVariant } from '@/ui/tokens/textStyles';

import { getSyncTagLabel, selectSyncTags, type SyncAnswers } from './selectSyncTags';

type TagSize = 'small' | 'medium';

const sizes: Record<
  TagSize,
  { iconSize: number; box: ViewStyle; variant: TextVariant; gap: number }
> = {
  small: {
    iconSize: 16,
    box: { height: 30, paddingHorizontal: 8, gap: 4 },
    variant: 'subButtonSb',
    gap: 6,
  },
  medium: {
    iconSize: 20,
    box: { height: 38, paddingHorizontal: 10, gap: 6 },
    variant: 'body1B',
    gap: 8,
  },
};

type BadgeProps = { size: TagSize; icon: ReactNode; text?: string; backgroundColor?: string };

const Badge = ({ size, icon, text, backgroundColor }: BadgeProps) => (
  <View style={[styles.badge, sizes[size].box, { backgroundColor }]}>
    {icon}
    {text ? (
      <Typography
        variant={sizes[size].variant}
        color="white"
        numberOfLines={1}
        style={styles.label}
      >
        {text}
      </Typography>
    ) : null}
  </View>
);

type UserCardSyncQuestionTagSectionProps = {
  size: TagSize;
  syncAnswers?: SyncAnswers;
  mbti?: string;
  /** Shows one badge, and the others when asked to; the owner keeps `isExpandedSyncTag`. */
  collapsible?: boolean;
  isExpandedSyncTag?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onToggleSyncTag?: () => void;
};

/** In which tests the person and the user fit well; without any, the person's type. */
export function UserCardSyncQuestionTagSection({
  size,
  syncAnswers,
  mbti,
  collapsible = false,
  isExpandedSyncTag = false,
  containerStyle,
  onToggleSyncTag,
}: UserCardSyncQuestionTagSectionProps) {
  const { t } = useTranslation();
  const { country } = useCountry();
  const { iconSize, variant, gap } = sizes[size];
  const mbtiIcon = getMbti(mbti, iconSize)?.smallIcon?.();
  const { shown, restCount, hasToggle } = selectSyncTags({
    syncAnswers,
    collapsible,
    isExpanded: isExpandedSyncTag,
  });

  if (shown.length === 0) {
    // Not everybody has a type.
    if (!mbti) return null;
    return (
      <View style={[styles.row, containerStyle]}>
        <Badge
          size={size}
          icon={mbtiIcon}
          text={getLocalizedMbtiText({ mbti, country })}
          backgroundColor={getQnaTestItem('mbti')?.badgeBgColor}
        />
      </View>
    );
  }

  const toggleLabel = isExpandedSyncTag
    ? t('접기.t')
    : t('{{value}}궁합 더보기.t', { value: restCount });

  const rest = hasToggle ? (
    <Touchable label={toggleLabel} hitSlop={10} onPress={onToggleSyncTag}>
      <Typography variant={variant} color="white-op-60" style={photoText}>
        {toggleLabel}
      </Typography>
    </Touchable>
  ) : (
    restCount > 0 && (
      <Typography variant={variant} color="white" style={photoText}>
        {t('외 {{value}}.t', { value: restCount })}
      </Typography>
    )
  );

  return (
    <View style={[styles.row, { gap }, containerStyle]}>
      {shown.map((result, index) => {
        const label = getSyncTagLabel(result);
        return label ? (
          <Fragment key={result.categoryType}>
            <Badge
              size={size}
              icon={result.simpleIcon?.({ width: iconSize, height: iconSize }) ?? mbtiIcon}
              text={label}
              backgroundColor={result.badgeBgColor}
            />
            {index === shown.length - 1 && rest}
          </Fragment>
        ) : null;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', pointerEvents: 'box-none' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    borderRadius: 8,
    pointerEvents: 'none',
  },
  label: { flexShrink: 1 },
});
