import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { createQueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { CountryContext, type Country, type Market } from '@/core/market';
import { createTestServices } from '@/ui/hooks/__tests__/createTestServices';

import { ProfileEditTextTypeScreen } from './ProfileEditTextType';

const mockLeave = jest.fn();
jest.mock('@/ui/hooks/useLeaveScreen', () => ({ useLeaveScreen: () => mockLeave }));
jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ textType: 'job' }),
  useNavigation: () => ({ isFocused: () => true }),
}));

beforeAll(() => initI18n('ko'));
beforeEach(() => mockLeave.mockClear());

function open(country: Country, job: string) {
  const putProfile = jest.fn(async (_: object) => ({ data: {} }));
  const profileOf = (value: string) => ({ data: { profile: { property: { job: value } } } });
  const getProfileMe = async () => profileOf(job);
  const {
    client,
    toast,
    wrapper: Services,
  } = createTestServices({
    profile: { putProfile, getProfileMe },
  });
  client.setQueryData(createQueryKey('MyProfile'), profileOf(job));
  render(
    <Services>
      <CountryContext value={{ country, isJapan: country === 'JP' } as Market}>
        <ProfileEditTextTypeScreen />
      </CountryContext>
    </Services>,
  );
  return {
    putProfile,
    toast,
    type: (text: string) => fireEvent.changeText(screen.getByLabelText('직업'), text),
    field: () => screen.getByLabelText('직업').props.value as string,
    save: (presses = 1) =>
      act(async () => {
        for (let press = 0; press < presses; press += 1) {
          fireEvent.press(screen.getByLabelText('완료'));
        }
      }),
  };
}

test('the field keeps 20 characters and says so until the next change', async () => {
  const { type, field, save, putProfile } = open('KR', '');
  const longest = '가'.repeat(20);
  type(longest);
  type(`${longest}나`);
  expect(field()).toBe(longest);
  screen.getByText('최대 20자까지 입력할 수 있어요');
  await save();
  expect(putProfile).not.toHaveBeenCalled();
  type(longest.slice(1));
  expect(screen.queryByText('최대 20자까지 입력할 수 있어요')).toBeNull();
});

test('a blank typed first doesn’t show, but Japan is told of it', () => {
  const { type, field } = open('JP', '');
  type(' ');
  expect(field()).toBe('');
  screen.getByText('띄어쓰기를 사용할 수 없어요');
});

test('only a new text is sent, once and without blanks at its ends; a refused one stays', async () => {
  const { type, field, save, putProfile, toast } = open('KR', '개발자');
  type('개발자 ');
  await save();
  expect(putProfile).not.toHaveBeenCalled();
  expect(mockLeave).toHaveBeenCalledTimes(1);

  putProfile.mockRejectedValueOnce(new Error('refused'));
  type('화가 ');
  await save();
  expect(toast).toHaveBeenCalledWith({
    type: 'negative',
    message: '직업 수정 중 오류가 발생했어요',
  });
  expect(field()).toBe('화가 ');
  await save(2);
  expect(putProfile.mock.calls.slice(1)).toEqual([[{ property: { job: '화가' } }]]);
});
