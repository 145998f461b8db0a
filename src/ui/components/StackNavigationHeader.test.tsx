import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';

import { Stack } from './Stack';

const back = jest.spyOn(safeRouter, 'back').mockImplementation();

beforeAll(() => initI18n('ko'));
beforeEach(() => back.mockClear());

type ViewProps = React.ComponentProps<typeof Stack.View>;

const left = <Text>left</Text>;

test.each<[ViewProps, { texts: string[]; buttons: string[] }]>([
  [{ title: '설정' }, { texts: ['설정'], buttons: ['뒤로 가기'] }],
  [{ title: '' }, { texts: [], buttons: ['뒤로 가기'] }],
  [
    { title: left, backButtonType: 'close' },
    { texts: ['left'], buttons: ['닫기'] },
  ],
  [{ backButtonType: 'none' }, { texts: [], buttons: [] }],
  [
    { backButtonType: 'none', HeaderLeftComponent: left },
    { texts: ['left'], buttons: [] },
  ],
  [{ HeaderLeftComponent: left }, { texts: ['left'], buttons: [] }],
  [{ HeaderComponent: left }, { texts: ['left'], buttons: [] }],
  [
    { HeaderComponent: left, showHeaderComponent: false },
    { texts: [], buttons: [] },
  ],
])('the header of %j', (props, { texts, buttons }) => {
  render(<Stack.View {...props} />);
  expect(screen.queryAllByText(/./).map((text) => text.props.children as string)).toEqual(texts);
  expect(
    screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel as string),
  ).toEqual(buttons);
});

test('the button goes back unless the screen has something else to do', () => {
  const onPressBack = jest.fn();
  const { rerender } = render(<Stack.View onPressBack={onPressBack} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPressBack).toHaveBeenCalledTimes(1);
  expect(back).not.toHaveBeenCalled();

  rerender(<Stack.View />);
  fireEvent.press(screen.getByRole('button'));
  expect(back).toHaveBeenCalledTimes(1);
});
