import { withMessage } from './messagePages';

test('a new message enters the cached pages of its room once', () => {
  const message = (id: string) => ({
    id,
    type: 'body' as const,
    state: 'none' as const,
    createdAt: 0,
    senderType: 'user' as const,
  });
  const [a, b, c] = ['a', 'b', 'c'].map(message);
  if (!a || !b || !c) throw new Error('No messages');
  const older = { messages: [] };
  const data = { pages: [{ messages: [b, a] }, older], pageParams: [undefined, undefined] };
  expect(withMessage(data, c).pages).toEqual([{ messages: [c, b, a] }, older]);
  expect(withMessage(data, b)).toBe(data);
});
