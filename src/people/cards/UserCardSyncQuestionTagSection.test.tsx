import { render, screen } from '@testing-library/react-native';

import type { SyncResult } from '@/core/api/records/person';
import { initI18n } from '@/core/i18n';
import { CountryContext, type Market } from '@/core/market';

import { getFormattedSyncSummary } from './getFormattedSyncSummary';
import { UserCardSyncQuestionTagSection } from './UserCardSyncQuestionTagSection';

beforeAll(() => initI18n('ko'));

const good: SyncResult = { rating: 'good' };
const four = { money: good, alcohol: good, toki: good, love: { ...good, titlePair: 'A × B' } };
const folded = { collapsible: true };
const unfolded = { collapsible: true, isExpandedSyncTag: true };

const [toki, love, alcohol, money] = ['두근두근 매치', 'A × B', '음주 케미 궁합', '소비 맞는 궁합'];

test.each([
  ['two badges and the rest', four, {}, [toki, love, '외 2']],
  ['one badge and the way to the others', four, folded, [toki, '3궁합 더보기']],
  ['all badges and the way back', four, unfolded, [toki, love, alcohol, money, '접기']],
  ['a single one without a way to others', { money: good }, folded, [money]],
  [
    'only good results of known tests',
    { touch: { rating: 'soso' }, tea: good, money: good },
    {},
    [money],
  ],
  ['the type when nothing fits', { money: { rating: 'bad' } }, {}, ['ENFP']],
] as const)('a card shows %s', (_, syncAnswers, folding, texts) => {
  render(
    <CountryContext.Provider value={{ country: 'KR' } as Market}>
      <UserCardSyncQuestionTagSection
        size="small"
        mbti="enfp"
        syncAnswers={syncAnswers}
        {...folding}
      />
    </CountryContext.Provider>,
  );
  expect(screen.getAllByText(/./).map(({ children }) => children[0])).toEqual(texts);
});

test('a card has no empty badge for a person without a type', () => {
  render(
    <CountryContext.Provider value={{ country: 'KR' } as Market}>
      <UserCardSyncQuestionTagSection size="small" mbti="" />
    </CountryContext.Provider>,
  );
  expect(screen.toJSON()).toBeNull();
});

test.each([
  [{}, undefined],
  [{ mbti: good }, 'MBTI 궁합'],
  [four, '두근두근 외 3궁합'],
])('a row sums up %j', (syncAnswers, text) => {
  expect(getFormattedSyncSummary({ syncAnswers })).toBe(text);
});
