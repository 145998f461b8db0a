import { useCountry } from '@/core/market';

/** Korean sets a word apart from the verb that follows it, Japanese doesn't. */
export function useSpacedName() {
  const { isJapan } = useCountry();
  return (name: string) => (isJapan ? name : `${name} `);
}
