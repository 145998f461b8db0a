import { initI18n, translate } from './index';
import { isolate } from './isolate';

test.each([
  ['plain names stay as they are', '지은 😊', '지은 😊'],
  ['a mark that turns the line', 'Mina\u200F', '\u200E\u2068Mina\u200F\u2069'],
  ['letters written from the right', 'דנה', '\u200E\u2068דנה\u2069'],
  ['a mark that would end the isolation', 'a\u2069\u202Eb', '\u200E\u2068ab\u2069'],
])('%s', (_, text, isolated) => expect(isolate(text)).toBe(isolated));

test('the values of a sentence are isolated, and nothing else of them changes', async () => {
  await initI18n('ko');
  const nickname = `<b>&"${'דנה'}`;
  expect(translate('{{nickname}}님이 대화를 나갔어요.t', { nickname })).toBe(
    `\u200E\u2068${nickname}\u2069님이 대화를 나갔어요`,
  );
  expect(translate('{{value}}일 남음.t', { value: 2 })).toBe('2일 남음');
});
