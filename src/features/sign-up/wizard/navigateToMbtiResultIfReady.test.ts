import { safeRouter } from '@/core/navigation/safeRouter';
import { calculateMbtiTestResult } from '@/features/personality-tests/mbti/calculateMbtiTestResult';

import { navigateToMbtiResultIfReady } from './navigateToMbtiResultIfReady';

const navigate = jest.spyOn(safeRouter, 'navigate').mockImplementation();

const answers = (keys: string) => [...keys].map((key) => ({ key, score: 50 }));

test.each([
  [
    'a clear result',
    calculateMbtiTestResult(answers('enfp'), false),
    { mbti: 'enfp', purity: 100 },
  ],
  [
    'a close result',
    calculateMbtiTestResult(answers('enfpi'), false),
    { mbti: 'enfp', purity: 88, subMbti: 'infp' },
  ],
  ['a type picked by hand', calculateMbtiTestResult(answers('enfp'), true), undefined],
  ['no test', undefined, undefined],
])('%s', (_, result, params) => {
  navigate.mockClear();
  expect(navigateToMbtiResultIfReady(result?.mbtiDetail)).toBe(params !== undefined);
  if (params) expect(navigate).toHaveBeenCalledWith({ pathname: 'mbti/test-result', params });
  else expect(navigate).not.toHaveBeenCalled();
});
