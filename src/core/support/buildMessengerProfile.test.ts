import { buildMessengerProfile } from './buildMessengerProfile';

test.each([
  ['KR', '010-2345-6789', '+821023456789'],
  ['JP', '08012345678', '+818012345678'],
  ['KR', '077-2345-6789', undefined],
  ['KR', '010-23', undefined],
  ['KR', undefined, undefined],
] as const)('in %s the number %s is called as %s', async (country, phoneNumber, mobileNumber) => {
  const profile = await buildMessengerProfile({ country, phoneNumber, address: '' });
  expect(profile).toMatchObject({ mobileNumber, originPhoneNumber: phoneNumber });
});

test('a guest has neither a name nor a state, but a place and a reason that are empty', async () => {
  await expect(buildMessengerProfile({ country: 'KR', address: '' })).resolves.toMatchObject({
    environment: 'development',
    userState: undefined,
    name: undefined,
    suspendedReason: '',
    geolocation: '',
  });
});
