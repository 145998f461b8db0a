import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import type { CustomReportReason, ReportReason } from './reportReasons';

type SelectDetailReasonListProps = {
  data: ReportReason[];
  onSelectItem: (reason: ReportReason | CustomReportReason) => void;
};

/** The listed reasons, and a field for any other one. */
export function SelectDetailReasonList({ data, onSelectItem }: SelectDetailReasonListProps) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<ReportReason>();
  const [customReason, setCustomReason] = useState('');

  return (
    <View style={styles.list} role="radiogroup">
      {data.map((reason) => {
        const isChosen = reason === chosen;
        return (
          <Touchable
            key={reason.context}
            role="radio"
            aria-checked={isChosen}
            label={[t(reason.title), reason.subtitle && t(reason.subtitle)]
              .filter(Boolean)
              .join(', ')}
            style={({ pressed }) => [styles.row, (isChosen || pressed) && styles.chosen]}
            onPress={() => {
              setChosen(reason);
              onSelectItem(reason);
            }}
          >
            <Typography variant="bigBody2Sb" color={isChosen ? 'mirvo-purple' : 'black'}>
              {t(reason.title)}
            </Typography>
            {reason.subtitle !== undefined && (
              <Typography variant="caption1M" color="black-op-40">
                {t(reason.subtitle)}
              </Typography>
            )}
          </Touchable>
        );
      })}
      <MirvoTextInput
        variant="bigBody3M"
        value={customReason}
        placeholder={t('기타.t')}
        color={chosen ? 'gray-500' : 'mirvo-purple'}
        containerStyle={styles.field}
        onFocus={() => setChosen(undefined)}
        onChangeText={(text) => {
          setCustomReason(text);
          onSelectItem({ context: 'custom', customReason: text });
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 8, paddingTop: 12 },
  row: { gap: 2, paddingHorizontal: 8, paddingVertical: 10, borderRadius: 8 },
  chosen: { backgroundColor: MirvoColor.MirvoPurpleOp07 },
  field: {
    height: 48,
    marginTop: 8,
    marginHorizontal: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: MirvoColor.Gray200,
  },
});
