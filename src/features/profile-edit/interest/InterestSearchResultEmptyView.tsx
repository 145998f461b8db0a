import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { deviceKeyboard } from '@/platform/keyboard';
import { Typography } from '@/ui/components/Typography';

const NARROW = 375;

export function WarningText() {
  const { t } = useTranslation();
  const isNarrow = useWindowDimensions().width < NARROW;
  return (
    <Typography
      fontFamily="PretendardMedium"
      fontSize={isNarrow ? 12 : 13}
      lineHeight={isNarrow ? 16 : 18}
      color="black-op-20"
      align="center"
    >
      {t('부적절한 욕설 및 불쾌감을 주는 표현은 경고없이 삭제될 수 있어요.t')}
    </Typography>
  );
}

/** Nothing has been typed yet. A press gives the search up with its keyboard. */
export const InterestSearchResultEmptyView = ({ text }: { text: ReactNode }) => (
  <View
    style={styles.body}
    onStartShouldSetResponder={() => true}
    onResponderRelease={deviceKeyboard.dismiss}
  >
    {text}
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'flex-end', padding: 16 },
});
