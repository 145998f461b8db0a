import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { initI18n } from '@/core/i18n';
import { MirvoColor } from '@/ui/tokens/colors';

import { Button, LoadingIndicatorPure, type ButtonProps } from './chat';
import { NotificationPermissionGuideCard } from './NotificationPermissionGuideCard';
import { PersonalityTestListItem } from './PersonalityTestListItem';
import { TagGroup } from './TagGroup';

beforeAll(() => initI18n('ko'));
afterEach(() => jest.useRealTimers());

test('a tag group leaves out hidden tags, hands over the pressed one and ignores disabled ones', () => {
  const tags = [
    { key: 'a', text: 'cat' },
    { key: 'b', text: 'dog', isHidden: true },
    { key: 'c', text: 'owl', isDisabled: true },
    { key: 'd', text: [...'hen'].map((char) => ({ char, isMatched: char === 'h' })) },
  ];
  const onPress = jest.fn();
  render(<TagGroup tags={tags} onPress={onPress} />);
  for (const tag of screen.getAllByRole('button')) fireEvent.press(tag);
  expect(onPress.mock.calls).toEqual([[tags[0]], [tags[3]]]);
  expect(screen.getByRole('button', { name: 'hen' })).toBeTruthy();
});

test('a test result that must stay public can not be pressed and says so', () => {
  const item = {
    id: 999,
    categoryType: 'mbti',
    categoryTitle: 'MBTI',
    title: 'ENFP',
    isRequired: true,
    icon: () => null,
  };
  const onPressItem = jest.fn();
  const { rerender } = render(
    <PersonalityTestListItem item={item} isShowPublicTag onPressItem={onPressItem} />,
  );
  fireEvent.press(screen.getByRole('button'));
  expect(onPressItem).not.toHaveBeenCalled();
  expect(screen.getByText('필수 공개')).toBeTruthy();

  rerender(
    <PersonalityTestListItem
      item={{ ...item, isRequired: false }}
      isShowPublicTag
      onPressItem={onPressItem}
    />,
  );
  expect(screen.getByText('비공개')).toBeTruthy();
});

test('the guide card fades out with its texts and is then gone', () => {
  jest.useFakeTimers();
  const card = (isShow: boolean, title: string) => (
    <NotificationPermissionGuideCard
      isShow={isShow}
      title={title}
      message=""
      ctaButtonTitle="On"
      onPressCtaButton={jest.fn()}
    />
  );
  const { rerender } = render(card(true, 'Notifications'));
  rerender(card(false, ''));
  expect(screen.getByText('Notifications')).toBeTruthy();
  act(() => jest.runAllTimers());
  expect(screen.queryByText('Notifications')).toBeNull();
});

test.each<[Partial<ButtonProps>, string, boolean]>([
  [{}, '#4B9CFF', false],
  [{ isDisabled: true }, MirvoColor.Gray300, false],
  [{ isDisabled: true, isLoading: true }, '#4B9CFF', true],
  [{ variant: 'secondary', backgroundColor: 'red' }, MirvoColor.Gray200, false],
  [{ variant: 'text', isDisabled: true }, 'transparent', false],
  [{ children: undefined, label: 'Send', isLoading: true }, '#4B9CFF', false],
])('the chat button of %j', (props, background, hasSpinner) => {
  render(<Button {...{ children: 'Send', ...props }} />);
  const { style } = screen.getByRole('button').props as { style: StyleProp<ViewStyle> };
  expect(StyleSheet.flatten(style).backgroundColor).toBe(background);
  expect(screen.UNSAFE_queryAllByType(LoadingIndicatorPure)).toHaveLength(hasSpinner ? 1 : 0);
});
