import {
  decideNavigation,
  isTrustedAddress,
  listTrustedOrigins,
  resolveAddress,
} from './pageAddress';

const webUrl = 'https://web.mirvo.example/app';
const origins = listTrustedOrigins(
  webUrl,
  'https://event.mirvo.example, nonsense,http://local:3000/',
);

test('origins come from addresses; what is none is left out', () => {
  expect(origins).toEqual([
    'https://web.mirvo.example',
    'https://event.mirvo.example',
    'http://local:3000',
  ]);
  expect(listTrustedOrigins('')).toEqual([]);
});

test.each([
  ['https://web.mirvo.example/mirvo/liveness', true],
  ['https://web.mirvo.example:443', true],
  ['https://event.mirvo.example/a', true],
  ['http://web.mirvo.example/', false],
  ['https://web.mirvo.example:8443/', false],
  ['https://web.mirvo.example.evil.example/', false],
  ['https://web.mirvo.example@evil.example/', false],
  ['https://evil.example/#https://web.mirvo.example', false],
  ['javascript:alert(1)', false],
  ['null', false],
  ['', false],
])('%s is trusted: %s', (address, isTrusted) => {
  expect(isTrustedAddress(address, origins)).toBe(isTrusted);
});

test('a path can lead away from the front end, and is then a stranger', () => {
  expect(resolveAddress('/mirvo/liveness', 'https://web.mirvo.example')).toBe(
    'https://web.mirvo.example/mirvo/liveness',
  );
  expect(resolveAddress('https://other.example/a', webUrl)).toBe('https://other.example/a');
  const address = resolveAddress('@evil.example/', 'https://web.mirvo.example');
  expect(isTrustedAddress(address, origins)).toBe(false);
});

test.each([
  ['the page itself', { url: 'https://a.example' }, 'proceed'],
  ['a place within it', { url: 'https://a.example/#terms' }, 'proceed'],
  ['another page', { url: 'https://a.example/next' }, 'loadAnew'],
  ['a stranger', { url: 'https://b.example/' }, 'loadAnew'],
  ['a telephone number', { url: 'tel:0212345678' }, 'openOutside'],
  ['an app whose scheme begins alike', { url: 'httpapp://a' }, 'openOutside'],
  ['a frame within the page', { url: 'https://video.example/', isTopFrame: false }, 'proceed'],
])('%s', (_, request, decision) => {
  expect(decideNavigation(request, 'https://a.example/')).toBe(decision);
});
