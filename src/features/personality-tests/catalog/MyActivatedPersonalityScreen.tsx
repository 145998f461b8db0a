import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCountry } from '@/core/market';
import { useMyProfile } from '@/core/session';
import { PersonalityTestListItem } from '@/ui/components/PersonalityTestListItem';
import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { StackNavigationView } from '@/ui/components/StackNavigationView';

import { createActivatedTests } from './createActivatedTests';
import { useQnaTest } from './useQnaTest';

/** The test results that the user's profile shows. */
export function MyActivatedPersonalityScreen() {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const { isJapan } = useCountry();
  const { data: body } = useMyProfile();
  const { handleOpenMbtiTestResultScreen, handleOpenPersonalityTestResultScreen } = useQnaTest({
    target: 'me',
    from: 'my-page',
    eventContext: 'mypage',
  });
  const rows = createActivatedTests({
    isJapan,
    mbti: body?.data.profile.property.mbti,
    details: body?.custom.personalityTestDetails ?? [],
  });
  return (
    <StackNavigationView title={t('내 성향.t')}>
      <SafeFlatList
        data={rows}
        keyExtractor={({ categoryType }) => categoryType}
        renderItem={({ item }) => (
          <PersonalityTestListItem
            item={item}
            onPressItem={({ categoryType }) =>
              categoryType === 'mbti'
                ? handleOpenMbtiTestResultScreen()
                : handleOpenPersonalityTestResultScreen({ categoryType })
            }
          />
        )}
        bounces={false}
        contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + 16 }]}
      />
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 16, paddingTop: 8 } });
