import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import type { PersonalityTestEntry } from '@/core/session';
import { PersonalityTestCardGrid } from '@/features/personality-tests/catalog/PersonalityTestCardGrid';
import { useQnaTest } from '@/features/personality-tests/catalog/useQnaTest';
import { Icon } from '@/ui/icons/Icon';

import { ProfileEditTitleItem } from './ProfileEditTitleItem';

type ProfileEditPersonalityTestSectionProps = {
  mbti?: string;
  personalityTestDetails: readonly PersonalityTestEntry[];
  onPressTitle: () => void;
};

export function ProfileEditPersonalityTestSection({
  mbti,
  personalityTestDetails,
  onPressTitle,
}: ProfileEditPersonalityTestSectionProps) {
  const { t } = useTranslation();
  const { handleOpenMbtiTestResultScreen, handleOpenPersonalityTestResultScreen } = useQnaTest({
    target: 'me',
    from: 'my-page',
    eventContext: 'my_profile',
  });
  return (
    <View>
      <ProfileEditTitleItem
        LeftIcon={<Icon name="CardOverlap" size={20} />}
        hasRightArrow
        onPress={onPressTitle}
      >
        {t('성향 테스트 결과.t')}
      </ProfileEditTitleItem>
      {mbti ? (
        <PersonalityTestCardGrid
          mbti={mbti}
          personalityTestDetails={personalityTestDetails}
          onPressMbti={() => handleOpenMbtiTestResultScreen()}
          onPressPersonality={(categoryType) =>
            handleOpenPersonalityTestResultScreen({ categoryType })
          }
        />
      ) : null}
    </View>
  );
}
