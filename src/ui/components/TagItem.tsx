import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { Touchable } from './Touchable';
import { Typography } from './Typography';

export type Tag = {
  key: string;
  /** A text, or its characters where a search marks the ones that match. */
  text: string | readonly { char: string; isMatched: boolean }[];
  leftArea?: ReactNode;
  rightArea?: ReactNode;
  isSelected?: boolean;
  isDisabled?: boolean;
  isHidden?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export type TagType = 'fill' | 'outline';

type Look = { box: ViewStyle; color: ColorInput };

const looks: Record<TagType, { normal: Look; selected: Look }> = {
  fill: {
    normal: { box: { backgroundColor: MirvoColor.Gray200 }, color: 'black' },
    selected: { box: { backgroundColor: MirvoColor.MirvoPurple }, color: 'white' },
  },
  outline: {
    normal: {
      box: {
        borderWidth: 2,
        borderColor: MirvoColor.BlackOp20,
        backgroundColor: MirvoColor.White,
      },
      color: 'black-op-20',
    },
    selected: {
      box: {
        borderWidth: 2,
        borderColor: MirvoColor.MirvoPurple,
        backgroundColor: MirvoColor.White,
      },
      color: 'mirvo-purple',
    },
  },
};

type TagItemProps<Item extends Tag> = {
  item: Item;
  type?: TagType;
  onPress: (item: Item) => void;
};

/** A word that can be chosen. */
export function TagItem<Item extends Tag>({ item, type = 'outline', onPress }: TagItemProps<Item>) {
  if (item.isHidden) return null;
  const { normal, selected } = looks[type];
  const { box, color } = item.isSelected ? selected : normal;
  const { text } = item;
  return (
    <Touchable
      label={typeof text === 'string' ? text : text.map(({ char }) => char).join('')}
      aria-selected={item.isSelected}
      disabled={item.isDisabled}
      hitSlop={{ top: 3, bottom: 3 }}
      onPress={() => onPress(item)}
      style={({ pressed }) => [
        styles.chip,
        box,
        pressed && styles.pressed,
        item.isDisabled && styles.disabled,
        item.containerStyle,
      ]}
    >
      {item.leftArea}
      <Typography
        variant="body1B"
        color={color}
        numberOfLines={1}
        style={[styles.text, item.textStyle]}
      >
        {typeof text === 'string'
          ? text
          : text.map(({ char, isMatched }, index) => (
              <Typography key={index} variant="body1B" color={isMatched ? selected.color : color}>
                {char}
              </Typography>
            ))}
      </Typography>
      {item.rightArea}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 38,
    maxWidth: '100%',
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
  disabled: { opacity: 0.4 },
});
