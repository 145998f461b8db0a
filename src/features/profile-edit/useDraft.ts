import { useState } from 'react';
import type { Dispatch, SetStateAction } from 'react';

/**
 * What the user makes of a stored value. Another stored one takes its place, but not while the user's own is
 * being saved or has failed to be: the server may tell it back late, when the user has gone on already.
 */
export function useDraft<Value extends string | readonly unknown[]>(
  stored: Value,
  { isHeld = false }: { isHeld?: boolean } = {},
): [Value, Dispatch<SetStateAction<Value>>] {
  const [{ source, draft }, setState] = useState({ source: stored, draft: stored });
  if (source !== stored && !isHeld) setState({ source: stored, draft: stored });

  const setDraft = (next: SetStateAction<Value>) =>
    setState((last) => ({
      ...last,
      draft: typeof next === 'function' ? next(last.draft) : next,
    }));
  return [draft, setDraft];
}
