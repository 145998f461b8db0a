import { readPageMessage } from './readPageMessage';

const own = 'https://web.example/page';
const handOver = JSON.stringify({
  type: 'storeTokens',
  accessToken: 'a',
  refreshToken: 'r',
  userId: 5,
});

test.each([
  ['tokens', own, handOver, { type: 'tokens', tokens: { accessToken: 'a', refreshToken: 'r' } }],
  ['tokens of a stranger', 'https://stranger.example', handOver, undefined],
  [
    'tokens that are none',
    own,
    '{"type":"storeTokens","accessToken":null,"refreshToken":"r"}',
    { type: 'tokens', tokens: { refreshToken: 'r' } },
  ],
  ['a request', own, '{"action":"LOGGER_DEBUG"}', { type: 'other' }],
  ['a request of a stranger', 'https://stranger.example', '{"action":"LOGGER_DEBUG"}', undefined],
  ['no JSON', own, 'hello', undefined],
  ['an empty value', own, 'null', { type: 'other' }],
])('%s', (_, url, data, message) => {
  expect(readPageMessage({ url, data }, ['https://web.example'])).toEqual(message);
});
