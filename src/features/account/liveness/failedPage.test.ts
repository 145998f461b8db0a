import { getFailedPage } from './failedPage';

test.each([
  [undefined, '/failed'],
  [0, '/failed'],
  ['face_not_matched', '/failed?failReason=face_not_matched'],
  ['a&b=c d', '/failed?failReason=a%26b%3Dc%20d'],
])('the reason %j leads to %s', (reason, address) => {
  expect(getFailedPage('/failed', reason)).toBe(address);
});
