import { formatNavTree } from './formatNavTree';

test('draws nested routes with their parameters and marks the focused ones', () => {
  const state = {
    index: 0,
    routes: [
      {
        name: '(active)',
        state: {
          index: 1,
          routes: [
            { name: 'main', state: { index: 0, routes: [{ name: 'home' }] } },
            { name: 'card', params: { id: 7, screen: 'x', from: 'home' } },
          ],
        },
      },
    ],
  };
  expect(formatNavTree(state)).toBe(
    [
      '(active) [stack:2] *',
      '├─ main [stack:1]',
      '│  └─ home *',
      '└─ card (id=7, from="home") *',
      '',
    ].join('\n'),
  );
  expect(formatNavTree()).toBe('');
});
