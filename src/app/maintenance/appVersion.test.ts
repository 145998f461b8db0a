import { isSupportedAppVersion } from './appVersion';

test.each([
  ['1.2.0', '1.2.0', true],
  ['1.9.9', '1.10.0', true],
  ['2.10', '2.9.9', false],
  ['1.1000.0', '2.0.0', false],
  ['unknown', '9.0.0', false],
  ['1.0.0', '', false],
  [undefined, '1.0.0', false],
])('with minimum %p, version %p is supported: %p', (minimum, current, isSupported) => {
  expect(isSupportedAppVersion(minimum, current)).toBe(isSupported);
});
