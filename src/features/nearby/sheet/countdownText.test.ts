import { getCountdownText } from './countdownText';

test.each([
  [0, '새로 고침하면 친구 목록이 바뀌어요'],
  [1, '곧 새로운 친구를 확인할 수 있어요'],
  [299, '곧 새로운 친구를 확인할 수 있어요'],
  [300, '새로운 친구까지 00:05:00'],
  [3661, '새로운 친구까지 01:01:01'],
  [86_400, '새로운 친구까지 24:00:00'],
])('%d seconds before new people come', (seconds, text) => {
  expect(getCountdownText(seconds)).toBe(text);
});
