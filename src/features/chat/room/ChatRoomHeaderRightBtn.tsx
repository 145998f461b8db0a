import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useReportPerson } from '@/people/safety/reportPerson';
import { Touchable } from '@/ui/components/Touchable';
import { Icon } from '@/ui/icons/Icon';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';
import { MirvoColor } from '@/ui/tokens/colors';

import { useLeaveChannelBottomSheet } from '../leaving/useLeaveChannelBottomSheet';
import { useChatRoom } from './state/useChatRoom';

/** What else can be done about the partner. */
export function ChatRoomHeaderRightBtn() {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const report = useReportPerson();
  const { leaveChannel } = useLeaveChannelBottomSheet();
  const { channel, partner } = useChatRoom();
  const { userId: targetUserId, profileId: targetProfileId, nickname } = partner;
  const leave = useLeaveScreen();

  const actions: Record<string, () => void> = {
    report: () => {
      if (targetUserId && targetProfileId) {
        const person = nickname === undefined ? undefined : { nickname };
        void report({ targetUserId, targetProfileId, person, path: 'connection' });
      }
    },
    block: () => {
      if (channel) void leaveChannel({ channel, onSuccess: leave });
    },
  };

  const openMenu = () =>
    openTextMenu(sheets, {
      title: t('더보기.t'),
      textMenuList: [
        { id: 'report', label: t('신고하기.t') },
        { id: 'block', label: t('대화 나가기.t'), style: styles.leave },
      ],
      onSuccess: async ({ id }) => {
        await pauseBetweenSheets();
        actions[id]?.();
      },
    });

  return (
    <Touchable
      label={t('더보기.t')}
      // Until then nobody knows whom it is about.
      disabled={!channel}
      onPress={openMenu}
      style={styles.button}
    >
      <Icon name="MoreOutlined" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  leave: { color: MirvoColor.NotiRed },
});
