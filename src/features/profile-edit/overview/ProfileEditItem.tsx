import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TouchableOrView } from '@/ui/components/TouchableOrView';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { useTitleWidth } from './useTitleWidth';

type ProfileEditItemProps = {
  title: string;
  value?: string;
  /** A row without it can't be changed. */
  onPress?: () => void;
  /** The change has its price. */
  isLock?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One field of the profile and what it holds. */
export function ProfileEditItem({
  title,
  value,
  onPress,
  isLock = false,
  containerStyle,
}: ProfileEditItemProps) {
  const { t } = useTranslation();
  const titleWidth = useTitleWidth();
  const shown = value || t('입력해주세요.t');
  const color = onPress ? 'mirvo-purple' : 'black';
  return (
    <View style={[styles.row, containerStyle]}>
      <Typography variant="bigBody3M" style={{ width: titleWidth }}>
        {title}
      </Typography>
      <TouchableOrView label={`${title}, ${shown}`} onPress={onPress} style={styles.value}>
        <Typography variant="bigBody1B" color={value ? color : 'gray-400'} style={styles.text}>
          {shown}
        </Typography>
        {isLock && <Icon name="ProfileLock" size={16} color={MirvoColor.Gray400} />}
      </TouchableOrView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
  value: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingVertical: 8,
  },
  text: { flexShrink: 1 },
});
