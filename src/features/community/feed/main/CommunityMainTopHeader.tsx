import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { Gender } from '@/core/api/records/common';
import { NumberBadge } from '@/ui/components/NumberBadge';
import { TopHeader } from '@/ui/components/TopHeader';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { NotiBellOutlineIcon } from '@/ui/icons';

import { CommunityAvatar } from '../../parts/CommunityAvatar';

type CommunityMainTopHeaderProps = {
  notiBadgeCount?: number;
  gender: Gender;
  onPressNoti: () => void;
  onPressProfile: () => void;
};

export function CommunityMainTopHeader({
  notiBadgeCount = 0,
  gender,
  onPressNoti,
  onPressProfile,
}: CommunityMainTopHeaderProps) {
  const { t } = useTranslation();
  return (
    <TopHeader
      height={52}
      style={styles.header}
      left={
        <Typography variant="titleB" role="heading" numberOfLines={1} style={styles.title}>
          {t('익명 커뮤니티.t')}
        </Typography>
      }
      right={
        <View style={styles.buttons}>
          <Touchable label={t('알림.t')} hitSlop={10} onPress={onPressNoti}>
            <NotiBellOutlineIcon width={24} height={24} />
            {notiBadgeCount > 0 && (
              <NumberBadge count={notiBadgeCount} size="small" style={styles.badge} />
            )}
          </Touchable>
          <CommunityAvatar
            label={t('내 커뮤니티.t')}
            gender={gender}
            size={24}
            onPress={onPressProfile}
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: { position: 'absolute', top: -3 },
});
