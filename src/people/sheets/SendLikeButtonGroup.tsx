import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { PointButton } from '../points/PointButton';
import { SpecialLikeButton } from './SpecialLikeButton';

type SendLikeButtonGroupProps = {
  showPoint?: boolean;
  point?: number;
  showTooltip?: boolean;
  onPressSendLike: () => void;
  onPressSpecialLike: () => void;
};

/** The friend request, free or priced, and the spark as the stronger choice beside it. */
export function SendLikeButtonGroup({
  showPoint = false,
  point = 0,
  showTooltip = false,
  onPressSendLike,
  onPressSpecialLike,
}: SendLikeButtonGroupProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <PointButton
        size="large"
        label={showPoint ? t('친구 신청.t') : t('무료 친구 신청.t')}
        showPoint={showPoint}
        point={point}
        style={styles.request}
        onPress={onPressSendLike}
      />
      <SpecialLikeButton showTooltip={showTooltip} onPress={onPressSpecialLike} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  request: { flex: 1 },
});
