import { render, screen } from '@testing-library/react-native';
import { Platform, StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { Typography, type TypographyProps } from './Typography';

function draw(text: string, props: TypographyProps) {
  render(<Typography {...props}>{text}</Typography>);
  return StyleSheet.flatten(screen.getByText(text).props.style as StyleProp<TextStyle>);
}

test.each<[ColorInput, string]>([
  ['mirvo-purple-op-05', MirvoColor.MirvoPurpleOp05],
  ['gray-400', MirvoColor.Gray400],
  ['white', MirvoColor.White],
  ['#123456', '#123456'],
])('the colour %s is drawn as %s', (color, drawn) => {
  expect(draw('text', { color }).color).toBe(drawn);
});

test.each<['android' | 'ios', string, ColorInput, string]>([
  ['android', '안녕 😊', 'black-op-50', '#808080'],
  ['android', '좋아요 ❤️', 'black-op-20', '#CCCCCC'],
  ['android', '안녕', 'black-op-50', MirvoColor.BlackOp50],
  ['android', '안녕 😊', 'white-op-40', MirvoColor.WhiteOp40],
  ['ios', '안녕 😊', 'black-op-50', MirvoColor.BlackOp50],
])('on %s, "%s" in %s is drawn in %s', (os, text, color, drawn) => {
  jest.replaceProperty(Platform, 'OS', os);
  expect(draw(text, { color }).color).toBe(drawn);
  jest.restoreAllMocks();
});

test('what is given wins over the variant, and the style over both', () => {
  const style = draw('text', { variant: 'titleB', fontSize: 24, style: { lineHeight: 40 } });
  expect(style).toMatchObject({ fontFamily: 'PretendardBold', fontSize: 24, lineHeight: 40 });
});
