import { findRefusal, getProgressCaption } from './introductionRules';

const breaks = '연속으로 줄바꿈 할 수 없어요.t';
const paragraphs = '행 제한이 초과되었어요.t';
const length = '최대 {{value}}자까지 입력할 수 있어요.t';

test.each([
  ['two line breaks', 'one\n\n', undefined],
  ['three line breaks at the end', 'one\n\n\n', breaks],
  ['four paragraphs and a line', '1\n\n2\n\n3\n\n4\n', undefined],
  ['a fifth paragraph', '1\n\n2\n\n3\n\n4\n\n', paragraphs],
  ['400 characters', 'a'.repeat(400), undefined],
  ['401 characters', 'a'.repeat(401), length],
])('%s', (_, text, key) => expect(findRefusal(text)?.key).toBe(key));

test.each([
  [9, '{{value}}자 이상으로 나를 소개해 보세요.t'],
  [10, '{{value}}자 이상 작성 시 매칭률이 10% 높아져요.t'],
  [29, '{{value}}자 이상 작성 시 매칭률이 10% 높아져요.t'],
  [30, '매칭률이 10% 높아졌어요!.t'],
])('%i characters are told "%s"', (count, key) => {
  expect(getProgressCaption(count).key).toBe(key);
});
