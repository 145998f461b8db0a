import { completeEmail, isEmail } from './email';

test.each([
  ['kim.a-b_1@mail.company.co.kr', true],
  ['kim@gmail.com', true],
  ['kim@gmail', false],
  ['kim@company.museum', false],
  ['kim@@gmail.com', false],
  ['kim lee@gmail.com', false],
  ['김@gmail.com', false],
])('%s as an address: %s', (text, isValid) => expect(isEmail(text)).toBe(isValid));

test('a completion keeps what stands before the first at sign', () => {
  expect(completeEmail('kim@na@ver', 'naver.com')).toBe('kim@naver.com');
  expect(completeEmail('kim', 'naver.com')).toBe('kim@naver.com');
});
