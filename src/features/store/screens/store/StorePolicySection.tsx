import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { MirvoColor } from '@/ui/tokens/colors';

import { PolicyNote } from '../../sheets/PolicyNote';

/** How long biscuits last, and when they can be given back. */
export function StorePolicySection() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.section, { paddingBottom: bottom + 8 }]}>
      <PolicyNote
        dotSize={2}
        text={t(
          '비스킷은 구매한 일시로부터 5년, 무료로 획득한 일시로부터 3개월 동안 사용이 가능합니다.t',
        )}
      />
      <PolicyNote dotSize={2} text={t('사용 기간이 지난 비스킷은 자동으로 소멸됩니다.t')} />
      <PolicyNote
        dotSize={2}
        text={t('청약 철회는 구매일로부터 7일 이내 사용하지 않은 미사용 비스킷만 가능합니다..t')}
        hasContact
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    flexGrow: 1,
    gap: 8,
    paddingTop: 20,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.Gray200,
  },
});
