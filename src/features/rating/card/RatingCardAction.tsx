import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { TextKey } from '@/core/i18n';
import { Touchable } from '@/ui/components/Touchable';
import { haptic } from '@/ui/haptics';
import { useIsLowWindow } from '@/ui/hooks/useIsLowWindow';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

type RatingCardActionProps = {
  disabled?: boolean;
  onClickDown?: () => void;
  onClickUp?: () => void;
  onClickDoubleUp?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

type Button = { label: TextKey; icon: IconName; iconSize: number; onClick?: () => void };

/** How men rate. */
export function RatingCardAction({
  disabled,
  onClickDown,
  onClickUp,
  onClickDoubleUp,
  containerStyle,
}: RatingCardActionProps) {
  const { t } = useTranslation();
  const size = useIsLowWindow() ? 64 : 80;
  const buttons: Button[] = [
    { label: '별로예요.t', icon: 'RatingDown', iconSize: 32, onClick: onClickDown },
    { label: '호감이에요.t', icon: 'RatingUp', iconSize: 32, onClick: onClickUp },
    { label: '정말 호감이에요.t', icon: 'RatingDoubleUp', iconSize: 36, onClick: onClickDoubleUp },
  ];
  return (
    <View style={[styles.row, containerStyle]}>
      {buttons.map(({ label, icon, iconSize, onClick }) => (
        <Touchable
          key={label}
          label={t(label)}
          disabled={disabled}
          onPress={() => {
            haptic();
            onClick?.();
          }}
          style={({ pressed }) => [
            styles.button,
            { width: size, height: size, borderRadius: size / 2 },
            pressed && styles.pressed,
          ]}
        >
          <Icon name={icon} size={iconSize} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    pointerEvents: 'box-none',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: MirvoColor.White,
  },
  pressed: { opacity: 0.8 },
});
