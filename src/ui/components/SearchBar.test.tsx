import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { TagNotificationContext } from '@/ui/overlays';

import { SearchBar } from './SearchBar';

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('takes single words and hands them over when the user pauses', () => {
  const onChange = jest.fn();
  const open = jest.fn();
  render(
    <TagNotificationContext value={{ open }}>
      <SearchBar placeholder="search" maxLength={5} onChangeSearchKeyword={onChange} />
    </TagNotificationContext>,
  );
  const field = () => screen.getByPlaceholderText('search');
  const type = (text: string) => fireEvent.changeText(field(), text);
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

  type('a.b');
  type('ab c');
  type('ab　c');
  wait(199);
  expect(onChange).not.toHaveBeenCalled();
  wait(1);
  expect(onChange.mock.calls).toEqual([['ab']]);

  type('abcdef');
  type('abcdefg');
  expect(open).toHaveBeenCalledTimes(1);
  expect(field().props.value).toBe('ab');

  type('abc');
  fireEvent.press(screen.getByLabelText('입력 내용 지우기'));
  wait(500);
  expect(onChange.mock.calls.slice(1)).toEqual([['']]);
});
