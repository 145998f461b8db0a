import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

import { AGE_MAX, AGE_MIN, type Range } from './ageRange';
import { AgeRangeSlider } from './AgeRangeSlider';

type AgeRangeSectionProps = { defaultValue: Range; onChange: (range: Range) => void };

export function AgeRangeSection({ defaultValue, onChange }: AgeRangeSectionProps) {
  const { t } = useTranslation();
  const [range, setRange] = useState(defaultValue);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Typography variant="bigBody2Sb">{t('나이.t')}</Typography>
        <Typography variant="bigBody2Sb" color="mirvo-purple">
          {range.max === AGE_MAX
            ? t('{{min}}세 ~ {{max}}세+.t', range)
            : t('{{min}}세 ~ {{max}}세.t', range)}
        </Typography>
      </View>
      <AgeRangeSlider
        min={AGE_MIN}
        max={AGE_MAX}
        value={range}
        labels={{ min: t('가장 어린 나이.t'), max: t('가장 많은 나이.t') }}
        onChange={(next) => {
          setRange(next);
          onChange(next);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 16, paddingHorizontal: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
});
