import { refuseSparkMessage } from './sparkMessageRules';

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
