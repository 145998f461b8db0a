import { renderHook } from '@testing-library/react-native';

import { useUrl } from '@/core/config/useUrl';
import { CountryContext, type Country, type Market } from '@/core/market';

import { getCustomerCenterRows, workflowIn } from './customerCenterRows';

test.each<Country>(['KR', 'JP'])('%s has a page behind each of its eight rows', (country) => {
  const market = {
    selectByCountry: (table: Record<Country, unknown>) => table[country],
  } as unknown as Market;
  const { result } = renderHook(() => useUrl(), {
    wrapper: ({ children }) => <CountryContext value={market}>{children}</CountryContext>,
  });
  const rows = getCustomerCenterRows(result.current.external, country);
  expect(rows).toHaveLength(8);
  expect(rows.filter(({ uri }) => !uri)).toEqual([]);
});

test('an address of the support messenger may name a conversation', () => {
  expect(workflowIn('channel-talk-open?workflowId=794945')).toBe('794945');
  expect(workflowIn('channel-talk-open')).toBeNull();
});
