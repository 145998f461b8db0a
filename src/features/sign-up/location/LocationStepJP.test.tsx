import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { initI18n } from '@/core/i18n';
import { useMyProfile } from '@/core/session';

import { LocationStepJP } from './LocationStepJP';

jest.mock('@/platform/place-map', () => ({}));
jest.mock('@/core/session', () => ({ useMyProfile: jest.fn() }));

beforeAll(() => initI18n('ko'));

const answer = (result: object) => jest.mocked(useMyProfile).mockReturnValue(result as never);
const loading = { isLoading: true };
const failed = { isLoading: false };
const loaded = {
  isLoading: false,
  data: { meta: { resource: { location: { 長野県: ['松本市', '上田市'] } } } },
};

function Step({ stored }: { stored: string[] }) {
  const [value, setValue] = useState(stored);
  return (
    <LocationStepJP
      isActive
      value={value}
      isLocationVisible
      onChange={({ geolocation }) => setValue(geolocation)}
      onNext={() => undefined}
    />
  );
}

const isChosen = (area: string) => screen.getByLabelText(`도도부현, ${area}`);

test('only places that the server knows are offered', () => {
  answer(loading);
  const { rerender } = render(<Step stored={[]} />);
  isChosen('선택');
  answer(loaded);
  rerender(<Step stored={[]} />);
  isChosen('長野県');
});

test('without a list from the server the usual one takes its place, until there is one', () => {
  answer(failed);
  const { rerender } = render(<Step stored={[]} />);
  expect(screen.queryByLabelText('도도부현, 선택')).toBeNull();
  answer(loaded);
  rerender(<Step stored={[]} />);
  isChosen('長野県');
});
