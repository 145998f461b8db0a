import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useCountry, type Country } from '@/core/market';
import {
  getNicknameChangeTooltipShown,
  setNicknameChangeTooltipShown,
} from '@/core/storage/communityFlags';
import { CommunityAvatar } from '@/features/community/parts/CommunityAvatar';
import { Text } from '@/ui/components/Text';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { PencilIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityMyPageContext } from './CommunityMyPageProvider';

type TooltipPlace = { right: number; arrowOffset: `${number}%` };

const tooltipPlaces: Record<Country, TooltipPlace> = {
  KR: { right: -20, arrowOffset: '88%' },
  JP: { right: -90, arrowOffset: '66%' },
};

/** Tells that names can be changed, until the user has tapped it once. */
function NicknameTooltip() {
  const { t } = useTranslation();
  const { selectByCountry } = useCountry();
  const [isShown, setIsShown] = useState(false);
  const { right, arrowOffset } = selectByCountry(tooltipPlaces);

  useEffect(() => {
    let isLeft = false;
    void getNicknameChangeTooltipShown().then((wasTapped) => {
      if (!wasTapped && !isLeft) setIsShown(true);
    });
    return () => {
      isLeft = true;
    };
  }, []);

  return (
    <View style={[styles.tooltipPlace, { right }]}>
      <Tooltip
        visible={isShown}
        message={t('닉네임은 언제든 변경할 수 있어요.t')}
        direction="up"
        arrowOffset={arrowOffset}
        containerStyle={styles.tooltip}
        onPress={() => {
          setIsShown(false);
          void setNicknameChangeTooltipShown();
        }}
      />
    </View>
  );
}

/** As whom the user writes. */
export function CommunityMyPageHeader() {
  const { t } = useTranslation();
  const { nickname, gender, handleOpenNicknameEdit } = useCommunityMyPageContext();
  return (
    <View style={styles.header}>
      <CommunityAvatar gender={gender} size={44} />
      <View>
        <Touchable
          label={`${nickname}, ${t('변경하기.t')}`}
          onPress={handleOpenNicknameEdit}
          style={({ pressed }) => [styles.name, pressed && styles.pressed]}
        >
          <Text size={22} lineHeight={30} weight="semibold">
            {nickname}
          </Text>
          <PencilIcon width={16} color={MirvoColor.BlackOp40} />
        </Touchable>
        <NicknameTooltip />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Room for the tooltip, which would lie on the tabs; its shadow still does.
  header: { alignItems: 'center', gap: 8, paddingBottom: 52, zIndex: 1 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 30 },
  pressed: { opacity: 0.6 },
  // Wider than the name, or the hint would break into as many lines as it has words.
  tooltipPlace: { position: 'absolute', top: 28, width: 300, pointerEvents: 'box-none' },
  tooltip: { position: 'relative', alignSelf: 'flex-end' },
});
