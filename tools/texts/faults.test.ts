import { keysIn, textFaults } from './faults';

test('keys are found wherever a literal stands', () => {
  const code = `
    const rows = { title: '확인.t', picture: 'a.ts' };
    export const View = () => <Button label={t('{{value}}명.t', { value })} hint="닫기.t" />;
  `;
  expect(keysIn('View.tsx', code)).toEqual(['확인', '{{value}}명', '닫기']);
});

test.each([
  ['in no table', ['확인', '닫기'], { common: { 확인: '確認' } }],
  ['nothing uses it', ['확인'], { common: { 확인: '確認', 닫기: '閉じる' } }],
  ['placeholders', ['{{a}}명'], { common: { '{{a}}명': '{{b}}人' } }],
  ['stands in', ['확인'], { common: { 확인: '確認' }, login: { 확인: 'OK' } }],
  ['no Japanese', ['확인'], { common: { 확인: ' ' } }],
  ['Korean in Japanese', ['확인'], { common: { 확인: 'OK 확인' } }],
])('a text is reported that is faulty: %s', (message, used, tables) => {
  const faults = textFaults(new Map(used.map((key) => [key, 'a.ts'])), tables);
  expect(faults).toEqual([expect.stringContaining(message)]);
});

test('placeholders may come in another order', () => {
  const used = new Map([['{{a}}의 {{b}}', 'a.ts']]);
  expect(textFaults(used, { common: { '{{a}}의 {{b}}': '{{ b }}は{{a}}' } })).toEqual([]);
});
