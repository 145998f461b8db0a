import { getVersionLine } from './versionLine';

const phone = {
  binaryVersion: '2.0.0',
  buildNumber: 200,
  appVersion: '2.0.3',
  webVersion: '1.9.0',
};

test.each([
  [phone, 'Prev', '2.0.0(200) · 2.0.3(Prev) · 1.9.0'],
  [phone, 'Prod', '2.0.0(200) · 2.0.3 · 1.9.0'],
  [{ ...phone, webVersion: undefined }, 'Local', '2.0.0(200) · 2.0.3(Local)'],
  [{ ...phone, buildNumber: undefined }, 'Prod', '2.0.0 · 2.0.3 · 1.9.0'],
])('%j on the channel %s', (version, channel, line) => {
  expect(getVersionLine(version, channel)).toBe(line);
});
