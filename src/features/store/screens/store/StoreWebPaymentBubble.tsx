import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

import { moveToMirvoWebPayment } from './moveToMirvoWebPayment';

const BUBBLE_COLOR = '#F1EBFD';

/** The mascot whispers where there is still more to get. */
export function StoreWebPaymentBubble() {
  const { t } = useTranslation();
  const message = t('쉿! 숨겨진 추가 혜택 더 받기.t');
  return (
    <View style={styles.column}>
      <Tooltip
        visible
        message={message}
        direction="down"
        arrowOffset="25%"
        arrowColor={BUBBLE_COLOR}
        arrowStrokeColor="transparent"
        style={styles.tooltip}
        bubbleStyle={styles.bubble}
        textStyle={styles.text}
        rightComponent={
          <Icon name="RightThinOutlined" size={16} color={MirvoColor.MirvoPurpleOp60} />
        }
        onPress={moveToMirvoWebPayment}
      />
      <Touchable label={message} hitSlop={8} onPress={moveToMirvoWebPayment}>
        <Illustration type="StoreWebPaymentPanda" width={72} height={42.75} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  tooltip: { position: 'relative', alignSelf: 'flex-end' },
  bubble: {
    gap: 2,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 24,
    backgroundColor: BUBBLE_COLOR,
    boxShadow: 'none',
  },
  text: { color: MirvoColor.MirvoPurple, fontSize: 14, lineHeight: 18 },
});
