import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useOptimisticProfileUpdate } from '@/core/profile/useOptimisticProfileUpdate';
import { useMyProfile } from '@/core/session';
import { TagGroup } from '@/ui/components/TagGroup';
import { Typography } from '@/ui/components/Typography';

import { useEditToasts } from '../useEditToasts';
import { useSpacedName } from '../useSpacedName';
import { changeRelationship } from './changeRelationship';

/** Saves each press at once. */
export function DesiredRelationshipSection() {
  const { t } = useTranslation();
  const { data: myProfile } = useMyProfile();
  const updateProfile = useOptimisticProfileUpdate();
  const { showFailed } = useEditToasts();
  const spaced = useSpacedName();
  const offered = myProfile?.meta?.resource.datingStyle?.desiredRelationship ?? [];
  const stored = myProfile?.data.profile.property.datingStyle ?? [];

  const toggle = (name: string) => {
    const isWanted = !stored.includes(name);
    updateProfile({
      payload: ({ property: { datingStyle } }) => ({ property: { datingStyle } }),
      apply: (profile) => ({
        ...profile,
        property: {
          ...profile.property,
          datingStyle: changeRelationship({
            name,
            isWanted,
            stored: profile.property.datingStyle ?? [],
            offered,
          }),
        },
      }),
      onError: () => showFailed(spaced(t('선호 관계.t'))),
    });
  };

  return (
    <View style={styles.section}>
      <Typography variant="bigBody2Sb">{t('선호 관계.t')}</Typography>
      <TagGroup
        tagType="outline"
        tags={offered.map((name) => ({ key: name, text: name, isSelected: stored.includes(name) }))}
        onPress={({ key }) => toggle(key)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12, paddingVertical: 16, paddingHorizontal: 16 },
});
