import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

import { Touchable } from './Touchable';

type ClearButtonProps = {
  onPress: () => void;
  icon?: IconName;
  size?: number;
  color?: string;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
};

/** Stands at the right end of a text field that holds text. */
export function ClearButton({
  onPress,
  icon = 'ResetFilled',
  size = 20,
  color = MirvoColor.BlackOp20,
  hitSlop = 12,
  style,
}: ClearButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable label={t('입력 내용 지우기.t')} onPress={onPress} hitSlop={hitSlop} style={style}>
      <Icon name={icon} size={size} color={color} />
    </Touchable>
  );
}
