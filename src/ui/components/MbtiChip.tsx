import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { MirvoColor } from '@/ui/tokens/colors';

import { getMbti, type MbtiDescriptor } from './getMbti';
import { Text } from './Text';
import { TouchableOrView } from './TouchableOrView';

const LIGHT_GROUND = '#F6F3FB';

const sizes = {
  sm: {
    box: { height: 26, paddingHorizontal: 8, borderRadius: 6, gap: 2 },
    iconSize: 16,
    text: { size: 14, lineHeight: 18, weight: 'semibold' },
  },
  md: {
    box: { height: 38, paddingHorizontal: 10, borderRadius: 8, gap: 4 },
    iconSize: 20,
    text: { size: 16, lineHeight: 22, weight: 'bold' },
  },
} as const;

type Look = Pick<MbtiDescriptor, 'backgroundColor' | 'color'>;

const themes = {
  dark: () => ({ backgroundColor: MirvoColor.Black, color: MirvoColor.White }),
  light: () => ({ backgroundColor: LIGHT_GROUND, color: MirvoColor.Black }),
  unique: ({ backgroundColor, color }) => ({ backgroundColor, color }),
} satisfies Record<string, (mbti: Look) => Look>;

type MbtiChipProps = {
  mbti?: string;
  /** Stands in place of the type's four letters. */
  displayText?: string;
  size?: keyof typeof sizes;
  theme?: keyof typeof themes;
  showDescription?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/** A person's personality type with its animal. */
export function MbtiChip({
  mbti = '',
  displayText,
  size = 'md',
  theme = 'dark',
  showDescription = false,
  style,
  onPress,
}: MbtiChipProps) {
  // The animal's name follows the language.
  useTranslation();
  const { box, iconSize, text } = sizes[size];
  const descriptor = getMbti(mbti, iconSize) ?? getMbti('');
  const { backgroundColor, color } = themes[theme](descriptor);
  const label = `${displayText ?? descriptor.title} ${showDescription ? `· ${descriptor.subTitle}` : ''}`;
  return (
    <TouchableOrView
      label={label.trim()}
      onPress={onPress}
      pressedOpacity={0.8}
      style={[styles.chip, box, { backgroundColor }, style]}
    >
      {descriptor.smallIcon?.()}
      <Text {...text} color={color} numberOfLines={1} style={styles.text}>
        {label}
      </Text>
    </TouchableOrView>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
