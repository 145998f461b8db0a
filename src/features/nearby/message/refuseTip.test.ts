import { refuseTip } from './refuseTip';

test.each([
  ['a'.repeat(20), undefined],
  ['a'.repeat(21), '최대20자까지 입력할 수 있어요'],
  ['a\nb', undefined],
  ['a\nb\nc', '줄바꿈은 2개 이상 사용할 수 없습니다.'],
])('tip %j', (text, refusal) => expect(refuseTip(text)).toBe(refusal));
