import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Illustration } from '@/ui/illustrations';
import { useBottomSheet } from '@/ui/sheets';

/** How many people a user rates to earn one biscuit. */
const RATINGS_PER_BISCUIT = { male: 25, female: 40 };

/** Tells how biscuits are earned by rating others. */
export function useFreeBiscuitSheet({ isMan }: { isMan: boolean }) {
  const { t } = useTranslation();
  const { open } = useBottomSheet();
  const condition = isMan
    ? t('{{value}}명을 업/다운할 때마다.t', { value: RATINGS_PER_BISCUIT.male })
    : t('{{value}}명 별점 줄 때마다.t', { value: RATINGS_PER_BISCUIT.female });

  const openFreeBiscuitSheet = (buttonLabel: string) =>
    open({
      title: t('보너스 비스킷 얻기.t'),
      description: t('둘러보기에서 {{value}}\n비스킷 1개를 받을 수 있어요.t', { value: condition }),
      HeaderComponent: (
        <Illustration
          type={isMan ? 'PointEarningIconM' : 'PointEarningIconF'}
          height={200}
          style={styles.picture}
        />
      ),
      primaryButton: { label: buttonLabel, onPress: () => true },
    });

  return { condition, openFreeBiscuitSheet };
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
