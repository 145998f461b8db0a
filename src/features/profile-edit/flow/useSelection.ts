import { useState } from 'react';

/** What the user has chosen, in that order. Another stored list takes its place. */
export function useSelection(stored: readonly string[]) {
  const [{ source, selection }, setState] = useState({ source: stored, selection: stored });
  if (source !== stored) setState({ source: stored, selection: stored });

  const toggle = (name: string) =>
    setState((state) => ({
      ...state,
      selection: state.selection.includes(name)
        ? state.selection.filter((other) => other !== name)
        : [...state.selection, name],
    }));

  return { selection, toggle };
}
