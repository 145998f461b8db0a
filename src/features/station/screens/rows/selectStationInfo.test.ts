import { initI18n } from '@/core/i18n';

import { selectStationInfo } from './selectStationInfo';
import type { StationInfo } from './selectStationInfo';

beforeAll(() => initI18n('ko'));
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-02T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

const person: StationInfo = {
  geolocation: ['서울특별시', '마포구'],
  distance: 1500,
  job: '약사',
  isMutualHighRating: false,
  isLocationVisible: false,
};
const like = { createdAt: '2026-05-01 11:00:00' };
const fits = { syncAnswers: { dating: { rating: 'good' } } } as const;
const mutual = { isMutualHighRating: true };

const [kim, park] = [
  { country: 'KR', gender: 'M' } as const,
  { country: 'KR', gender: 'F' } as const,
];
const [sato, suzuki] = [
  { country: 'JP', gender: 'M' } as const,
  { country: 'JP', gender: 'F' } as const,
];

test.each([
  [kim, { ...like, ...fits }, '*데이트 궁합', '5일 남음'],
  [kim, like, '1.5km', '5일 남음'],
  [park, like, '서울 마포구', '5일 남음'],
  [sato, like, '서울', '5일 남음'],
  [suzuki, { ...like, isLocationVisible: true }, '서울 마포구', '5일 남음'],
  [kim, { ...mutual, ...fits }, '*서로 호감있어요', '1.5km'],
  [park, mutual, '*나에게 관심있어요', '약사'],
  [park, { ...mutual, job: undefined }, '*나에게 관심있어요', '서울 마포구'],
  [sato, mutual, '*서로 호감있어요', '서울'],
  [suzuki, { ...fits, job: '' }, '*데이트 궁합', '서울'],
  [kim, {}, '서울 마포구', '1.5km'],
  [park, {}, '서울 마포구', '약사'],
  [sato, {}, '서울', undefined],
  [suzuki, {}, '서울', '약사'],
  [park, { geolocation: undefined }, '약사', undefined],
])('%j reads of %j: %s, %s', (viewer, facts, ...texts) => {
  const shown = selectStationInfo({ ...person, ...facts }, viewer);
  expect(shown.map(({ text, isStrong }) => (isStrong ? `*${text}` : text))).toEqual(
    texts.filter(Boolean),
  );
});
