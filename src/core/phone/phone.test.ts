import { convertPhoneNumberToE164 } from './convertPhoneNumberToE164';
import { getLibPhoneNumber } from './getLibPhoneNumber';

test.each([
  ['KR', '010-1234-5678', '+82', '1012345678', '+821012345678'],
  ['JP', '080-1234-5678', '+81', '8012345678', '+818012345678'],
  ['JP', '0-', '+81', '', '+81'],
  ['KR', '', '', '', ''],
] as const)('%s %p', async (country, typed, countryCode, nationalNumber, phoneNumber) => {
  expect(await getLibPhoneNumber({ phoneNumber: typed, country })).toEqual({
    countryCode,
    nationalNumber,
    phoneNumber,
  });
});

test('a number that parses but cannot exist has no form for strict readers', async () => {
  const phoneNumber = '010-1234';
  expect(await convertPhoneNumberToE164({ phoneNumber, countryCode: 'KR' })).toBeNull();
  expect((await getLibPhoneNumber({ phoneNumber, country: 'KR' })).phoneNumber).toBe('+82101234');
});
