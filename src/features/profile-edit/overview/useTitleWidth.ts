import { useCountry } from '@/core/market';

/** Of the column in which the rows' titles stand; Japanese ones are longer. */
export const useTitleWidth = () => useCountry().selectByCountry({ KR: 96, JP: 120 });
