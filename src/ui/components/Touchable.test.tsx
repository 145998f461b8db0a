import { fireEvent, render, screen } from '@testing-library/react-native';

import { Touchable } from './Touchable';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the rest of a double tap presses nothing that has come under the finger since', () => {
  const pressed: string[] = [];
  render(
    <>
      <Touchable label="first" onPress={() => pressed.push('first')} />
      <Touchable label="next" onPress={() => pressed.push('next')} />
    </>,
  );
  const tap = (label: string, afterMs: number, pageX = 100) => {
    jest.advanceTimersByTime(afterMs);
    fireEvent.press(screen.getByLabelText(label), { nativeEvent: { pageX, pageY: 100 } });
  };

  tap('first', 0);
  tap('next', 150);
  tap('next', 150);
  expect(pressed).toEqual(['first']);

  tap('next', 400);
  tap('next', 150);
  tap('first', 150, 300);
  expect(pressed).toEqual(['first', 'next', 'next', 'first']);
});
