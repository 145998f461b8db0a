import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PolicyNotes } from '../../sheets/PolicyNotes';

/** How long biscuits last, and when they can be given back. */
export function StorePolicySection() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <PolicyNotes
      dotSize={2}
      notes={[
        t(
          '비스킷은 구매한 일시로부터 5년, 무료로 획득한 일시로부터 3개월 동안 사용이 가능합니다.t',
        ),
        t('사용 기간이 지난 비스킷은 자동으로 소멸됩니다.t'),
        t('청약 철회는 구매일로부터 7일 이내 사용하지 않은 미사용 비스킷만 가능합니다..t'),
      ]}
      paddingBottom={bottom + 8}
    />
  );
}
