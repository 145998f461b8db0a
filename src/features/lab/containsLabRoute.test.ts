import { containsLabRoute } from './containsLabRoute';

const stack = (...names: string[]) => ({ routes: names.map((name) => ({ name })) });

test.each([
  [undefined, false],
  [{}, false],
  [stack('main', 'label'), false],
  [stack('main', 'lab/index'), true],
  [{ routes: [{ name: '__root', state: stack('(active)', 'lab') }] }, true],
])('%j: %p', (state, isOpen) => {
  expect(containsLabRoute(state)).toBe(isOpen);
});
