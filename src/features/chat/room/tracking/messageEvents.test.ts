import { chooseMessageEvent, nothingSent } from './messageEvents';

test.each([
  ['send_message', 1, nothingSent, 'send_first_message'],
  ['send_message', 2, nothingSent, undefined],
  ['send_message', 10, nothingSent, 'send_tenth_message'],
  ['send_message', 1, { ...nothingSent, firstMessageSent: true }, undefined],
  ['receive_message', 1, nothingSent, undefined],
])('%s with a count of %d', (name, count, sent, event) => {
  const chosen = chooseMessageEvent(name, count, sent);
  expect(chosen?.event).toBe(event);
  if (chosen) expect(chooseMessageEvent(name, count, chosen.sent)).toBeUndefined();
});
