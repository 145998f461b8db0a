import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { PersonalityTestEntry } from '@/core/session';
import { PersonalityTestCardGrid } from '@/features/personality-tests/catalog/PersonalityTestCardGrid';

import { ProfileCardSection } from './ProfileCardSection';

type ProfileCardPersonalityTestSectionProps = {
  mbti?: string;
  personalityTestDetails: readonly PersonalityTestEntry[];
  onPressMbti: () => void;
  onPressPersonality: (categoryType: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ProfileCardPersonalityTestSection({
  containerStyle,
  ...gridProps
}: ProfileCardPersonalityTestSectionProps) {
  const { t } = useTranslation();
  return (
    <ProfileCardSection
      title={t('성향 테스트.t')}
      containerStyle={containerStyle}
      bodyStyle={styles.body}
    >
      <PersonalityTestCardGrid {...gridProps} />
    </ProfileCardSection>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 0 } });
