import { renderHook } from '@testing-library/react-native';

import { parsePayload, wrapPayload } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { initI18n } from '@/core/i18n';

import { readTagEditorParams } from './readTagEditorParams';
import { useEditNavigationFlow } from './useEditNavigationFlow';

const back = jest.spyOn(safeRouter, 'back').mockImplementation();
const dismiss = jest.spyOn(safeRouter, 'dismiss').mockImplementation();
const push = jest.spyOn(safeRouter, 'push').mockImplementation();

beforeAll(() => initI18n('ko'));

const goOn = (flow: Parameters<typeof useEditNavigationFlow>[0]) =>
  renderHook(() => useEditNavigationFlow(flow)).result.current.navigateToNextStepOrFinish();

test('a chain opens one editor after the other and closes them all at its end', () => {
  goOn({ navigationFlow: ['interest', 'lifestyle'], stackCount: 2 });
  const [target] = push.mock.lastCall ?? [];
  if (typeof target !== 'object') throw new Error('No editor was opened');
  expect(target.pathname).toBe('profile/edit/interest');
  const params = parsePayload(target.params?.payload as string);
  expect(params).toEqual({
    key: 'interest',
    limit: 8,
    navigationFlow: ['lifestyle'],
    stackCount: 2,
  });
  goOn({ navigationFlow: [], stackCount: 2 });
  expect(dismiss).toHaveBeenCalledWith(2);
  goOn({ stackCount: 2 });
  expect(back).toHaveBeenCalledTimes(1);
});

test.each([
  [wrapPayload({ key: 'avoid', limit: 3 }).payload, { key: 'avoid', limit: 3 }],
  [wrapPayload({ key: 'avoid' }).payload, { key: 'avoid', limit: 8 }],
  [wrapPayload({ key: 'lifestyle', limit: 5 }).payload, { key: 'interest', limit: 8 }],
  ['{', { key: 'interest', limit: 8 }],
  [undefined, { key: 'interest', limit: 8 }],
])('opened with %s, the editor takes %p', (payload, params) => {
  expect(readTagEditorParams(payload, ['interest', 'avoid'])).toEqual(params);
});
