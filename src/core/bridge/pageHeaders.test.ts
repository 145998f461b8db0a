import { createPageHeaders } from './pageHeaders';

const createFor = (address: string) =>
  createPageHeaders({
    address,
    trustedOrigins: ['https://web.example'],
    ownHeaders: { 'x-own': '1', 'app-version': 'own' },
    config: {
      customHeader: { 'device-identification': 'device', 'build-env': 'custom' },
      appVersion: '1.2.3',
      buildEnv: 'prod',
      baseUrl: 'https://api.example',
    },
    session: { accessToken: 'access', refreshToken: 'refresh' },
  });

test('the own pages get the session, and no header of the owner stands before it', () => {
  expect(createFor('https://web.example/page')).toEqual({
    'x-own': '1',
    'device-identification': 'device',
    'access-token': 'access',
    'refresh-token': 'refresh',
    'app-version': '1.2.3',
    'build-env': 'prod',
    'base-url': 'https://api.example',
  });
});

test('strangers get what the owner sends them', () => {
  expect(createFor('https://stranger.example/page')).toEqual({
    'x-own': '1',
    'app-version': 'own',
  });
});
