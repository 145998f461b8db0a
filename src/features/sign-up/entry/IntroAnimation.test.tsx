import { act, render, screen } from '@testing-library/react-native';

import { CountryContext, type Country, type Market } from '@/core/market';

import { IntroAnimation } from './IntroAnimation';

jest.mock('expo-image', () => {
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    Image: ({ source }: { source: { testUri: string } }) => (
      <View testID={/[kj][rp]_\d/.exec(source.testUri)?.[0]} />
    ),
  };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const market = (country: Country) => ({ country }) as Market;

const drawnLayers = () =>
  screen
    .queryAllByTestId(/_/, { includeHiddenElements: true })
    .map(({ props }) => String(props.testID));

test.each([
  ['KR', ['kr_1', 'kr_2', 'kr_3', 'kr_1', 'kr_2', 'kr_3', 'kr_1']],
  ['JP', ['jp_1', 'jp_2', 'jp_3', 'jp_4', 'jp_1', 'jp_2', 'jp_3', 'jp_4', 'jp_1']],
] as const)('%s: every picture fades in over the one before it', (country, order) => {
  render(
    <CountryContext value={market(country)}>
      <IntroAnimation />
    </CountryContext>,
  );
  act(() => jest.advanceTimersByTime(3499));
  expect(drawnLayers()).toEqual([order[0]]);
  act(() => jest.advanceTimersByTime(1));

  order.slice(1).forEach((picture, index) => {
    const [lower, upper] = drawnLayers();
    const isUpperComing = index % 2 === 0;
    expect(isUpperComing ? [lower, upper] : [upper, lower]).toEqual([order[index], picture]);
    act(() => jest.advanceTimersByTime(3500));
  });
});
