import { fireEvent, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { haptics } from '@/platform/haptics';
import { haptic } from '@/ui/haptics';

import { getTouchedValue } from './getTouchedValue';
import { Rating, type RatingProps } from './Rating';

jest.mock('@/platform/haptics', () => ({
  haptics: { tick: jest.fn(async () => undefined), impact: jest.fn(async () => undefined) },
}));

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.clearAllMocks());

test.each([
  [0, 20],
  [132, 60],
  [263, 100],
  [264, 100],
  [-38, 20],
])('a touch at %i of 264 means %i', (x, value) => {
  expect(getTouchedValue(x, 264, [20, 40, 60, 80, 100])).toBe(value);
});

function renderRow(props: Partial<RatingProps> = {}) {
  const events: string[] = [];
  render(
    <Rating
      values={[1, 2, 3, 4, 5]}
      item={() => null}
      onChange={(value) => events.push(`shows ${value}`)}
      onSelect={(value) => events.push(`selects ${value}`)}
      {...props}
    />,
  );
  const row = screen.getByRole('adjustable');
  fireEvent(row, 'layout', { nativeEvent: { layout: { width: 264, height: 44 } } });
  const send = (event: string) => (locationX: number, pageY: number) =>
    fireEvent(row, event, { nativeEvent: { locationX, pageY } });
  return {
    events,
    row,
    press: send('responderGrant'),
    move: send('responderMove'),
    lift: () => fireEvent(row, 'responderRelease'),
  };
}

test('a slide ticks once for each new value and selects the last', () => {
  const { events, press, move, lift } = renderRow();
  press(10, 100);
  move(20, 100);
  move(250, 120);
  lift();
  expect(events).toEqual(['shows 1', 'shows 1', 'shows 5', 'selects 5']);
  expect(haptics.tick).toHaveBeenCalledTimes(2);
});

test('a finger that has left the row selects nothing, and the next touch works', () => {
  const { events, press, move, lift } = renderRow();
  press(10, 100);
  move(10, 144);
  move(10, 100);
  lift();
  press(130, 100);
  lift();
  expect(events).toEqual(['shows 1', 'shows undefined', 'shows 3', 'selects 3']);
});

test("VoiceOver's double tap sends the stars that were chosen, and none before", () => {
  const { events, row } = renderRow();
  // iPhones take their traits from `role` wherever there is one.
  expect(row).not.toHaveProp('role');
  fireEvent(row, 'accessibilityTap');
  for (const actionName of ['increment', 'increment', 'decrement'])
    fireEvent(row, 'accessibilityAction', { nativeEvent: { actionName } });
  fireEvent(row, 'accessibilityTap');
  expect(events).toEqual(['shows 1', 'shows 2', 'shows 1', 'selects 1']);
});

test('haptics know their kinds and give the shortest feedback for any other', () => {
  haptic('impactHeavy');
  expect(haptics.impact).toHaveBeenCalledWith('heavy');
  haptic('toString');
  expect(haptics.tick).toHaveBeenCalledTimes(1);
});
