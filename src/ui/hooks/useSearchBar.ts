import { useState } from 'react';

/** What a search bar has handed over so far. */
export function useSearchBar() {
  const [searchKeyword, handleChangeSearchKeyword] = useState('');
  return { searchKeyword, handleChangeSearchKeyword };
}
