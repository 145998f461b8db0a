import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { initI18n } from '@/core/i18n';

import { AreaOfActivityForm } from './AreaOfActivityForm';

const areas = { 東京都: ['渋谷区', '港区'], 大阪府: ['大阪市'] };

beforeAll(() => initI18n('ko'));

function Form({ stored, report }: { stored: string[]; report: jest.Mock }) {
  const [geolocation, setGeolocation] = useState(stored);
  const [isVisible, setIsVisible] = useState<boolean | null>(null);
  return (
    <AreaOfActivityForm
      locationResource={areas}
      geolocation={geolocation}
      isLocationVisible={isVisible}
      onChangeGeolocation={(next) => {
        report(next);
        setGeolocation(next);
      }}
      onChangeIsLocationVisible={setIsVisible}
    />
  );
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByLabelText(name));

test('starts with the first area and drops the city with its prefecture', () => {
  const report = jest.fn();
  render(<Form stored={[]} report={report} />);
  press('도도부현, 東京都');
  press('大阪府');
  expect(screen.queryByLabelText('東京都')).toBeNull();
  press('시/구, 선택');
  press('大阪市');
  expect(report.mock.calls).toEqual([[['東京都', '渋谷区']], [['大阪府']], [['大阪府', '大阪市']]]);
});

test('a city of which nobody said that it is hidden can be hidden and shown again', () => {
  render(<Form stored={['東京都', '港区']} report={jest.fn()} />);
  const pressBox = (checked: boolean) =>
    fireEvent.press(screen.getByRole('checkbox', { name: '시·구 비공개', checked }));
  pressBox(false);
  pressBox(true);
  pressBox(false);
});
