import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { TextKey } from '@/core/i18n';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

import type { RatingSectionProps } from './ratingSectionProps';
import { GivenRatingText, RatingFrame } from './RatingFrame';
import type { RatingType } from './useProfileCardRating';

type RatingButton = {
  type: RatingType;
  label: TextKey;
  defaultIcon: IconName;
  activeIcon: IconName;
};

const buttons: readonly RatingButton[] = [
  { type: 'down', label: '별로예요.t', defaultIcon: 'RatingDown', activeIcon: 'RatingDownFilled' },
  { type: 'up', label: '호감이에요.t', defaultIcon: 'RatingUp', activeIcon: 'RatingUpFilled' },
  {
    type: 'double_up',
    label: '정말 호감이에요.t',
    defaultIcon: 'RatingDoubleUp',
    activeIcon: 'RatingDoubleUpFilled',
  },
];

const ActiveIcon = ({ name }: { name: IconName }) => (
  <Icon name={name} size={20} color={MirvoColor.MirvoPurple} />
);

export function ProfileCardManRatingSection({
  ratingLogic,
  isShowRatingSection,
  containerStyle,
}: RatingSectionProps) {
  const { t } = useTranslation();
  const [selected, setSelected] = useState<RatingType>();
  const { myRating, nickname, isLoading, handleRatingUp, handleRatingDown } = ratingLogic;

  const handlePressButton = (type: RatingType) => {
    setSelected(type);
    return type === 'down' ? handleRatingDown() : handleRatingUp(type);
  };

  if (myRating?.type) {
    const given = buttons.find(({ type }) => type === myRating.type);
    return (
      <RatingFrame nickname={nickname} containerStyle={containerStyle}>
        <View accessible style={[styles.pill, styles.given]}>
          {given && <ActiveIcon name={given.activeIcon} />}
          <GivenRatingText />
        </View>
      </RatingFrame>
    );
  }
  if (!isShowRatingSection) return null;
  return (
    <RatingFrame nickname={nickname} containerStyle={containerStyle}>
      <View style={styles.buttons}>
        {buttons.map(({ type, label, defaultIcon, activeIcon }) => (
          <Touchable
            key={type}
            label={t(label)}
            disabled={isLoading}
            onPress={() => handlePressButton(type)}
            style={({ pressed }) => [
              styles.pill,
              styles.button,
              type === selected && styles.selected,
              pressed && styles.pressed,
            ]}
          >
            {type === selected ? (
              <ActiveIcon name={activeIcon} />
            ) : (
              <Icon name={defaultIcon} size={20} />
            )}
          </Touchable>
        ))}
      </View>
    </RatingFrame>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 56,
    borderRadius: 100,
    borderWidth: 1.5,
    borderColor: MirvoColor.BlackOp07,
  },
  given: { gap: 4, paddingHorizontal: 32, backgroundColor: MirvoColor.Gray200 },
  button: {
    width: 93,
    backgroundColor: MirvoColor.White,
    boxShadow: `0 2px 8px ${MirvoColor.BlackOp05}`,
  },
  selected: {
    borderColor: 'transparent',
    backgroundColor: MirvoColor.Gray200,
    boxShadow: 'none',
  },
  pressed: { backgroundColor: MirvoColor.Gray200 },
});
