import { editPhoneNumber, formatPhoneNumber, isCompletePhoneNumber } from './formatPhoneNumber';

test.each([
  ['01', '01'],
  ['010', '010-'],
  ['0101234', '010-1234-'],
  ['08012345678', '080-1234-5678'],
  ['010123456789', '010-1234-56789'],
  ['+82 1012345678', '821-0123-45678'],
  ['０８０－１２３４－５６７８', '080-1234-5678'],
])('%s is shown as %s', (typed, shown) => {
  expect(formatPhoneNumber(typed)).toBe(shown);
});

test('a dash can be deleted and comes back with the next digit', () => {
  expect(editPhoneNumber('010-1234-', '010-1234', '82')).toBe('010-1234');
  expect(editPhoneNumber('010-1234', '010-12345', '82')).toBe('010-1234-5');
});

test('a number pasted in place of another gets its dashes', () => {
  expect(editPhoneNumber('010-1234-5678', '01098765432', '82')).toBe('010-9876-5432');
});

test.each([
  ['+821012345678', '82', '010-1234-5678'],
  ['+8201012345678', '82', '010-1234-5678'],
  ['+818012345678', '81', '080-1234-5678'],
  ['01012345678', '82', '010-1234-5678'],
  ['+82 10-1234-5678', '82', '010-1234-5678'],
  ['+81 (0)80-1234-5678', '81', '080-1234-5678'],
])('%s, which the system has filled in, can be sent', (filled, callingCode, shown) => {
  expect(editPhoneNumber('', filled, callingCode)).toBe(shown);
});

test('a calling code that is typed digit by digit goes once the number is whole', () => {
  const type = (text: string) =>
    [...text].reduce((shown, digit) => editPhoneNumber(shown, shown + digit, '82'), '');
  expect(type('821012345678')).toBe('010-1234-5678');
  expect(type('8201012345678')).toBe('010-1234-5678');
  expect(type('01082345678')).toBe('010-8234-5678');
});

test.each([
  ['010-1234-567', false],
  ['010-1234-5678', true],
  ['010-1234-56789', false],
])('%s is complete: %p', (text, isComplete) => {
  expect(isCompletePhoneNumber(text)).toBe(isComplete);
});
