import { useTranslation } from 'react-i18next';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

import { Touchable } from './Touchable';

type ClearButtonProps = {
  onPress: () => void;
  icon?: IconName;
  size?: number;
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
};

/** Browsers would take the focus from the field, and with it a button that shows only beside the caret. */
const keepFieldFocused = Platform.OS === 'web' && {
  tabIndex: -1 as const,
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

/** Stands at the right end of a text field that holds text. Keyboards clear the field by themselves. */
export function ClearButton({
  onPress,
  icon = 'ResetFilled',
  size = 20,
  hitSlop = 12,
  style,
}: ClearButtonProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      label={t('입력 내용 지우기.t')}
      onPress={onPress}
      hitSlop={hitSlop}
      style={style}
      {...keepFieldFocused}
    >
      <Icon name={icon} size={size} color={MirvoColor.BlackOp20} />
    </Touchable>
  );
}
