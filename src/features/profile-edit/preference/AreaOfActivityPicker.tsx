import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useMyProfile } from '@/core/session';
import { WheelPicker } from '@/ui/components/WheelPicker';

type AreaOfActivityPickerProps = { geolocation?: string; onChange: (area: string) => void };

/** The areas in which the user can be active. They come with the own profile. */
export function AreaOfActivityPicker({ geolocation, onChange }: AreaOfActivityPickerProps) {
  const { t } = useTranslation();
  const { data } = useMyProfile();
  const areas = Object.keys(data?.meta?.resource.location ?? {});
  return (
    <View style={styles.picker}>
      <WheelPicker
        // The wheel finds its place when it is mounted, so it starts anew once the areas are there.
        key={areas.length}
        label={t('활동 지역.t')}
        options={areas}
        defaultValue={geolocation}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({ picker: { paddingHorizontal: 16, paddingTop: 16 } });
