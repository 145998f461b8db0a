import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { useState, type ComponentType } from 'react';

import { initI18n } from '@/core/i18n';
import { CountryContext, type Country, type Market } from '@/core/market';
import type { BottomSheetOption } from '@/ui/sheets/bottomSheetOption';

import {
  emptyProfileDraft,
  profileDraftAtom,
  profileQnaAtom,
  resetAllSignupAtoms,
  type ProfileDraft,
} from '../state/signupAtoms';
import { ProfileGenderOnlyContainerJP } from './ProfileGenderOnlyContainerJP';
import { ProfileInsertContainer } from './ProfileInsertContainer';
import type { ProfileStepContract } from './stepContract';
import { EmailStep } from './steps/EmailStep';
import { HeightStep } from './steps/HeightStep';

const mockOpen = jest.fn<boolean, [BottomSheetOption]>(() => true);
jest.mock('@/ui/sheets/useBottomSheet', () => ({ useBottomSheet: () => ({ open: mockOpen }) }));
jest.mock('@/ui/hooks/useFocusedBackHandler');
jest.mock('../location/LocationStep', () => ({ LocationStep: () => null }));

const markets = Object.fromEntries(
  (['KR', 'JP'] as const).map((country) => [
    country,
    { country, selectByCountry: (table: Record<Country, unknown>) => table[country] } as Market,
  ]),
) as Record<Country, Market>;

const store = getDefaultStore();
const getDraft = () => store.get(profileDraftAtom.value);

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  resetAllSignupAtoms();
  mockOpen.mockClear();
});

const answer = { questionId: 1, questionType: 'prompt', priority: 1, answerId: 1 };
const heldAnswers = { list: [], answers: [{ ...answer, question: '?', answer: '!' }] };

test.each<[string, Country, ComponentType, Partial<ProfileDraft>, boolean]>([
  ['the same gender once more', 'KR', ProfileInsertContainer, { preferredGenders: ['F'] }, true],
  ['the other gender', 'KR', ProfileInsertContainer, { gender: 'F' }, false],
  ['the first gender', 'KR', ProfileInsertContainer, { gender: undefined }, true],
  [
    'the same gender on its own page',
    'JP',
    ProfileGenderOnlyContainerJP,
    { preferredGenders: ['M', 'F'] },
    true,
  ],
  ['the other gender on its own page', 'JP', ProfileGenderOnlyContainerJP, { gender: 'F' }, true],
])('a man confirms %s', async (_, country, Container, before, keepsAnswers) => {
  const draft: ProfileDraft = { ...emptyProfileDraft, gender: 'M', ...before };
  store.set(profileDraftAtom.value, draft);
  store.set(profileQnaAtom.value, heldAnswers);
  render(
    <CountryContext value={markets[country]}>
      <Container />
    </CountryContext>,
  );
  fireEvent.press(screen.getByRole('radio', { name: '남성' }));
  expect(getDraft()).toBe(draft);

  await act(async () => void mockOpen.mock.lastCall?.[0].primaryButton?.onPress());
  const isUntouched = country === 'JP' && draft.gender === 'M';
  expect(getDraft()).toMatchObject({
    gender: 'M',
    preferredGenders: isUntouched ? draft.preferredGenders : ['F'],
  });
  expect(store.get(profileQnaAtom.value).answers).toHaveLength(keepsAnswers ? 1 : 0);
});

/** Gives a step what the draft would hold; answers how to see it. */
function renderStep<Value, Change extends Value | null>(
  Step: ComponentType<ProfileStepContract<Value, Change>>,
  first: Value,
) {
  const onChange = jest.fn<void, [Change]>();
  function Draft() {
    const [value, setValue] = useState<Value>(first);
    return (
      <CountryContext value={markets.KR}>
        <Step
          isActive
          value={value}
          onChange={(change) => {
            onChange(change);
            setValue((change ?? undefined) as Value);
          }}
          onNext={() => undefined}
        />
      </CountryContext>
    );
  }
  render(<Draft />);
  return () => onChange.mock.lastCall?.[0];
}

test.each([
  ['175', 175],
  ['050', 100],
  ['350', 299],
  ['17', null],
])('a height typed as %s is kept as %p', (typed, height) => {
  const getHeight = renderStep(HeightStep, undefined as number | undefined);
  fireEvent.changeText(screen.getByLabelText('키를 알려주세요'), typed);
  expect(getHeight()).toBe(height);
});

test('the mail services are offered until one is picked, and again after an edit', () => {
  const getEmail = renderStep<string, string>(EmailStep, '');
  const field = screen.getByLabelText('이메일');
  const offers = () => screen.queryAllByRole('button', { name: /@/ });
  expect(offers()).toHaveLength(0);

  fireEvent.changeText(field, 'k im@na');
  expect(getEmail()).toBe('kim@na');
  expect(offers()).toHaveLength(4);
  fireEvent.press(screen.getByRole('button', { name: 'kim@gmail.com' }));
  expect(getEmail()).toBe('kim@gmail.com');
  expect(offers()).toHaveLength(0);
  fireEvent.changeText(field, 'kim@gmail.co');
  expect(offers()).toHaveLength(4);
});
