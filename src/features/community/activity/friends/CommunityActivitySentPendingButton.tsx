import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session';
import { CommunityAvatar } from '@/features/community/parts/CommunityAvatar';
import { Text } from '@/ui/components/Text';
import { Touchable } from '@/ui/components/Touchable';
import { DotdotdotCircleIcon, RightThinOutlinedIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

const ICON_SIZE = 32;

type CommunityActivitySentPendingButtonProps = { pendingTotalCount: number; onPress: () => void };

/** Leads to the requests that nobody has looked at yet. */
export function CommunityActivitySentPendingButton({
  pendingTotalCount,
  onPress,
}: CommunityActivitySentPendingButtonProps) {
  const { t } = useTranslation();
  const { gender } = useSession();
  const title = t('확인 대기 중 친구 {{count}}명.t', { count: pendingTotalCount });
  return (
    <Touchable
      label={title}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icons}>
        <DotdotdotCircleIcon width={ICON_SIZE} color={MirvoColor.Gray400} style={styles.behind} />
        <CommunityAvatar
          gender={gender === 'M' ? 'F' : 'M'}
          size={ICON_SIZE}
          containerStyle={styles.front}
        />
      </View>
      <View style={styles.texts}>
        <Text weight="semibold">{title}</Text>
        <Text size={13} lineHeight={18} color="black-op-40">
          {t('친구가 내 프로필을 열면 알려드릴게요.t')}
        </Text>
      </View>
      <RightThinOutlinedIcon width={16} color={MirvoColor.BlackOp40} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  pressed: { backgroundColor: MirvoColor.BlueGray },
  icons: { width: 1.5 * ICON_SIZE, height: ICON_SIZE },
  behind: { position: 'absolute', right: 0 },
  front: { position: 'absolute', left: 0 },
  texts: { flex: 1 },
});
