import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { createSheetHost } from './sheetHost';
import type { BottomSheetOperations } from './sheetController';
import { BottomSheetContext } from './useBottomSheet';
import { useOwnSheet } from './useOwnSheet';

test.each([
  ['goes with its caller', 'Mine', undefined],
  ['that has taken its place stays', 'Mine, then other', 'Other'],
  ['of somebody else stays', 'Other', 'Other'],
])('a sheet %s', (_, opened, left) => {
  const host = createSheetHost();
  const sheets = { ...host, forceClose: host.closed } as unknown as BottomSheetOperations;
  const { result, unmount } = renderHook(useOwnSheet, {
    wrapper: ({ children }: PropsWithChildren) => (
      <BottomSheetContext value={sheets}>{children}</BottomSheetContext>
    ),
  });
  act(() => {
    if (opened.startsWith('Mine')) result.current.open({ title: 'Mine' });
    if (opened.toLowerCase().endsWith('other')) host.open({ title: 'Other' });
  });
  unmount();
  expect(host.current()?.option.title).toBe(left);
});
