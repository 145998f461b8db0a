import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';

import type { ProfileInfo, ProfileInfoKey } from '../detail/createProfileCardDetail';
import { ProfileCardChip, ProfileCardChipGroup } from './ProfileCardChip';
import { ProfileCardSection } from './ProfileCardSection';

const icons: Record<ProfileInfoKey, IconName> = {
  job: 'ProfileJob',
  company: 'ProfileJob',
  height: 'ProfileHeight',
  education: 'ProfileEducation',
  drinking: 'ProfileDrink',
  smoking: 'ProfileSmoking',
  religion: 'ProfileReligion',
};

type ProfileCardSummarySectionProps = {
  info: readonly ProfileInfo[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** The person's circumstances, each in a word. */
export function ProfileCardSummarySection({
  info,
  containerStyle,
}: ProfileCardSummarySectionProps) {
  const { t } = useTranslation();
  if (info.length === 0) return null;
  return (
    <ProfileCardSection title={t('기본 정보.t')} containerStyle={containerStyle}>
      <ProfileCardChipGroup>
        {info.map(({ key, label }) => (
          <ProfileCardChip key={key} icon={<Icon name={icons[key]} size={16} />}>
            {label}
          </ProfileCardChip>
        ))}
      </ProfileCardChipGroup>
    </ProfileCardSection>
  );
}
