import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type StyleProp, type TextStyle } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { MirvoColor } from '@/ui/tokens/colors';

import { MirvoButton, type MirvoButtonProps } from './MirvoButton';
import { TextButton } from './TextButton';

const styleOf = ({ props }: ReactTestInstance) =>
  StyleSheet.flatten(props.style as StyleProp<TextStyle>);
const labelStyle = (text = 'Go') => styleOf(screen.getByText(text));
const boxStyle = () => styleOf(screen.getByRole('button'));

test.each<[string, Partial<MirvoButtonProps>, { background: string; label: string }]>([
  ['contained', {}, { background: MirvoColor.MirvoPurple, label: MirvoColor.White }],
  [
    'contained and loading',
    { loadingIndicatorVisible: true },
    { background: MirvoColor.MirvoPurple, label: MirvoColor.White },
  ],
  [
    'outlined and disabled',
    { type: 'outlined', disabled: true },
    { background: MirvoColor.White, label: MirvoColor.Gray400 },
  ],
  [
    'purple text',
    { type: 'text', subType: 'primary' },
    { background: 'transparent', label: MirvoColor.MirvoPurple },
  ],
  [
    'custom, which has no purple form',
    { type: 'custom', subType: 'primary' },
    { background: 'transparent', label: MirvoColor.Black },
  ],
  [
    'disabled with a colour of its own',
    { disabled: true, textStyle: { color: 'red' } },
    { background: MirvoColor.Gray400, label: 'red' },
  ],
])('%s', (_, props, { background, label }) => {
  render(<MirvoButton {...(props as object)}>Go</MirvoButton>);
  expect(boxStyle().backgroundColor).toBe(background);
  expect(labelStyle().color).toBe(label);
});

test.each([
  [{}, 'PretendardSemiBold'],
  [{ fontWeight: 700 }, 'PretendardBold'],
  [{ fontWeight: '800' }, 'PretendardExtraBold'],
  [{ fontWeight: 'bold' }, 'PretendardSemiBold'],
  [{ fontWeight: 700, fontFamily: 'PretendardRegular' }, 'PretendardRegular'],
] as const)('a text style of %j is drawn in %s', (textStyle, family) => {
  render(<MirvoButton textStyle={textStyle}>Go</MirvoButton>);
  expect(labelStyle().fontFamily).toBe(family);
});

test.each([{ disabled: true }, { loadingIndicatorVisible: true }])('%j takes no press', (state) => {
  const onPress = jest.fn();
  render(
    <MirvoButton {...state} onPress={onPress}>
      Go
    </MirvoButton>,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
});

test('draws a list item by item, in which texts are labels, and reads them out', () => {
  render(
    <TextButton type="contained" label="Three of four">
      {['3', <Text key="of">of</Text>, '4']}
    </TextButton>,
  );
  expect(labelStyle('3')).toEqual(labelStyle('4'));
  expect(boxStyle().backgroundColor).toBe(MirvoColor.MirvoPurple);
  expect(screen.getByRole('button', { name: 'Three of four' })).toBeTruthy();
});
