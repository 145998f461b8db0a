import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Checkbox } from '@/ui/components/Checkbox';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { SelectBox } from './SelectBox';

type AreaOfActivityFormProps = {
  /** The cities of each prefecture, in the order in which both are shown. */
  locationResource: Record<string, readonly string[]>;
  /** Prefecture and city; the prefecture alone until a city is chosen. */
  geolocation: readonly string[];
  onChangeGeolocation: (geolocation: string[]) => void;
  /** Offers to hide the city, unless undefined. A profile that never said counts as public. */
  isLocationVisible?: boolean | null;
  onChangeIsLocationVisible?: (isVisible: boolean) => void;
  /** False while another page covers the form, which then closes its lists. */
  isActive?: boolean;
};

type List = 'prefecture' | 'city';

/** JP: the area in which the user wants to meet people. */
export function AreaOfActivityForm({
  locationResource,
  geolocation,
  onChangeGeolocation,
  isLocationVisible,
  onChangeIsLocationVisible,
  isActive = true,
}: AreaOfActivityFormProps) {
  const { t } = useTranslation();
  const [openList, setOpenList] = useState<List>();
  if (!isActive && openList) setOpenList(undefined);

  const [prefecture, city] = geolocation;
  const hasPrefecture = Boolean(prefecture);

  const preselect = useEffectEvent(() => {
    const [first] = Object.entries(locationResource);
    const firstCity = first?.[1][0];
    if (first && firstCity !== undefined) onChangeGeolocation([first[0], firstCity]);
  });
  useEffect(() => {
    if (!hasPrefecture) preselect();
  }, [hasPrefecture, locationResource]);

  const toggle = (list: List) => setOpenList((open) => (open === list ? undefined : list));
  const choose = (next: string[]) => {
    onChangeGeolocation(next);
    setOpenList(undefined);
  };
  const isHidden = isLocationVisible === false;

  return (
    <View style={styles.form}>
      <SelectBox
        label={t('도도부현.t')}
        value={prefecture || undefined}
        options={Object.keys(locationResource)}
        isOpen={openList === 'prefecture'}
        onToggle={() => toggle('prefecture')}
        onSelect={(option) => choose([option])}
      />
      <SelectBox
        label={t('시/구.t')}
        value={city || undefined}
        options={(prefecture && locationResource[prefecture]) || []}
        isOpen={openList === 'city'}
        isDisabled={!hasPrefecture}
        onToggle={() => toggle('city')}
        onSelect={(option) => prefecture && choose([prefecture, option])}
      />
      {isLocationVisible !== undefined && (
        <Touchable
          role="checkbox"
          label={t('시·구 비공개.t')}
          aria-checked={isHidden}
          style={styles.hideCity}
          onPress={() => onChangeIsLocationVisible?.(isHidden)}
        >
          <Checkbox checked={isHidden} />
          <Typography>{t('시·구 비공개.t')}</Typography>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  hideCity: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
