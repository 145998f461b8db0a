import { act, renderHook } from '@testing-library/react-native';

import { useDraft } from './useDraft';

test('a stored text that comes back late leaves alone what is being written after a failure', () => {
  const { result, rerender } = renderHook(
    ({ stored, isHeld }: { stored: string; isHeld: boolean }) => useDraft(stored, { isHeld }),
    { initialProps: { stored: 'old', isHeld: false } },
  );
  const draft = () => result.current[0];
  rerender({ stored: 'newer', isHeld: false });
  expect(draft()).toBe('newer');

  act(() => result.current[1]('sent'));
  rerender({ stored: 'newer', isHeld: true });
  act(() => result.current[1]((text) => `${text} and more`));
  rerender({ stored: 'sent', isHeld: true });
  expect(draft()).toBe('sent and more');

  rerender({ stored: 'sent and more', isHeld: false });
  rerender({ stored: 'from elsewhere', isHeld: false });
  expect(draft()).toBe('from elsewhere');
});
