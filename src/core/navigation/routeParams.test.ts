import {
  convertParams,
  parsePayload,
  readFlag,
  readId,
  readRoute,
  readOneOf,
  wrapPayload,
} from './routeParams';

test.each([
  ['true', true],
  ['True', 'True'],
  [' 12\n', 12],
  ['-12', -12],
  ['.5', 0.5],
  ['0x10', 16],
  ['1e3', 1000],
  ['007', 7],
  ['', ''],
  ['  ', '  '],
  ['12px', '12px'],
  ['1,000', '1,000'],
  ['0x', '0x'],
  ['Infinity', 'Infinity'],
  ['1e999', '1e999'],
])('converts the parameter text %j to %j', (text, value) => {
  expect(convertParams({ key: text })).toEqual({ key: value });
});

test('leaves the list of a repeated key as it is', () => {
  expect(convertParams({ tag: ['1', 'true'] })).toEqual({ tag: ['1', 'true'] });
});

test.each([
  ['12', 12],
  ['0', undefined],
  ['-1', undefined],
  ['1.5', undefined],
  ['undefined', undefined],
  ['', undefined],
  [['1', '2'], undefined],
  [undefined, undefined],
])('the parameter %j names the record %j', (text, id) => {
  expect(readId(text)).toBe(id);
});

test('a parameter that says something unknown says nothing', () => {
  expect(['true', 'false', 'yes', '', null].map(readFlag)).toEqual([true, false, ...Array(3)]);
  expect(['normal', 'odd', ['normal']].map(readOneOf(['normal']))).toEqual(['normal', ...Array(2)]);
});

test.each([
  ['community/create', true],
  ['/store/history?from=a:b', true],
  ['javascript://%0Aalert(1)', false],
  ['https://stranger.example', false],
  ['//stranger.example', false],
  ['[scheme]://%0Aalert(1)', false],
  ['/web-view?uri=https://stranger.example', false],
  ['store/../web-\tview?uri=https://stranger.example', false],
])('whether a link may lead on to %j: %s', (path, isTaken) => {
  expect(readRoute(path)).toBe(isTaken ? path : undefined);
});

test.each([undefined, '', false, 0])('refuses the payload %j', (payload) => {
  expect(() => parsePayload(payload)).toThrow('payload parameter is required');
});

test('tells why a payload is unreadable', () => {
  expect(() => parsePayload('{')).toThrow(/^Failed to parse payload: .+/);
});

test('a payload survives being decoded as an address', () => {
  const record = { url: 'https://host.example/a%2Fb?c=50%', text: '100%25 톨반 "quoted"' };
  expect(parsePayload(decodeURIComponent(wrapPayload(record).payload))).toEqual(record);
});
