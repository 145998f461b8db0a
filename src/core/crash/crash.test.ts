import { crashReporter } from '@/platform/crash-reporting';

import { reportBugsnag, startBugsnag } from './index';

jest.mock('@/platform/crash-reporting', () => ({
  crashReporter: { start: jest.fn(), setUser: jest.fn(), notify: jest.fn() },
}));
jest.mock('@/platform/updates', () => ({ updateRuntime: {} }));

const notify = jest.mocked(crashReporter.notify);

beforeEach(() => notify.mockClear());

test.each<[unknown, boolean]>([
  [new Error('x'), true],
  ['failed', true],
  [{ errorClass: 'a', errorMessage: 'b' }, true],
  [{ name: 'a', message: 'b' }, true],
  [{ message: 'b' }, false],
  ['', false],
  [5, false],
  [null, false],
  [undefined, false],
])('%p is reported: %p', (error, isReported) => {
  reportBugsnag(error);
  expect(notify).toHaveBeenCalledTimes(isReported ? 1 : 0);
});

test('values land in "details" unless the caller names a section', () => {
  reportBugsnag('a', { values: { context: 'c' } });
  reportBugsnag('a', { section: 'lab-test', values: {} });
  reportBugsnag('a');
  expect(notify.mock.calls).toEqual([
    ['a', 'details', { context: 'c' }],
    ['a', 'lab-test', {}],
    ['a', undefined, undefined],
  ]);
});

test('builds without an update channel are "local", and lost connections are no reports', () => {
  startBugsnag();
  const options = jest.mocked(crashReporter.start).mock.calls[0]?.[0];
  expect(options?.releaseStage).toBe('local');
  expect(options?.isReportable(new Error('Network Error'))).toBe(false);
  expect(options?.isReportable(new TypeError('x is undefined'))).toBe(true);
});
