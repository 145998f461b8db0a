import { View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';

import { ProfileEditTagGroup } from './ProfileEditTagGroup';
import { ProfileEditTitleItem } from './ProfileEditTitleItem';

type ProfileEditTagSectionProps = {
  title: string;
  icon: IconName;
  names: readonly string[];
  onPress: () => void;
};

/** One list of the profile's words. */
export const ProfileEditTagSection = ({
  title,
  icon,
  names,
  onPress,
}: ProfileEditTagSectionProps) => (
  <View>
    <ProfileEditTitleItem LeftIcon={<Icon name={icon} size={20} />} hasRightArrow onPress={onPress}>
      {title}
    </ProfileEditTitleItem>
    <ProfileEditTagGroup
      tags={names.map((name) => ({ key: name, title: name }))}
      onPress={onPress}
    />
  </View>
);
