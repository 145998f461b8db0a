import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { initI18n } from '@/core/i18n';
import { CountryContext, type Country, type Market } from '@/core/market';
import { MirvoColor } from '@/ui/tokens/colors';

import { ExploreTagListItem, type ListedTag } from './ExploreTagListItem';

beforeAll(() => initI18n('ko'));

const istp: ListedTag = {
  tagId: 1,
  rank: 1,
  name: 'istp',
  category: 'mbti',
  emoji: '',
  isPopular: false,
  newCount: 0,
  totalCount: 0,
  profileImages: [],
  matches: [{ indices: [[0, 2]] }],
};

test.each([
  ['KR', istp, 'IST'],
  ['JP', istp, 'IST'],
  ['KR', { ...istp, category: 'interest', name: '보드게임' }, '보드게'],
] as const)('in %s the searched part is marked', (country: Country, item: ListedTag, marked) => {
  render(
    <CountryContext value={{ country } as Market}>
      <ExploreTagListItem item={item} index={0} />
    </CountryContext>,
  );
  const characters = screen.getAllByText(/^.$/u).filter(({ props }) => {
    const { color } = StyleSheet.flatten(props.style as object) as { color?: string };
    return color === MirvoColor.MirvoPurple;
  });
  expect(characters.map(({ props }) => props.children as string).join('')).toBe(marked);
  expect(screen.queryByText(/명|NEW/)).toBeNull();
});
