import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';

/** What a group is called when all of its regions are meant. */
export function useWholeGroupLabel() {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();
  return (name: string): string =>
    selectByCountry({ KR: `${name} ${t('전체.t')}`, JP: `${name}${t('구역.t')}` });
}
