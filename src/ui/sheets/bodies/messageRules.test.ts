import { refuseSparkMessage, refuseTip } from './messageRules';

const tooLong = '최대 {{value}}자까지 입력할 수 있어요.t';

test.each([
  ['a'.repeat(150), undefined],
  ['a'.repeat(151), tooLong],
  [`${'🙂'.repeat(75)}a`, tooLong],
  ['a\nb\nc', undefined],
  ['a\nb\nc\nd', '행 제한이 초과되었어요.t'],
  ['a\n', undefined],
  ['a\n\n', '연속으로 줄바꿈 할 수 없어요.t'],
])('spark message %j', (text, refusal) => expect(refuseSparkMessage(text)).toBe(refusal));

test.each([
  ['a'.repeat(20), undefined],
  ['a'.repeat(21), '최대20자까지 입력할 수 있어요'],
  ['a\nb', undefined],
  ['a\nb\nc', '줄바꿈은 2개 이상 사용할 수 없습니다.'],
])('tip %j', (text, refusal) => expect(refuseTip(text)).toBe(refusal));
