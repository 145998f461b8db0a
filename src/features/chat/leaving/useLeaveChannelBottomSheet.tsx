import { useQueryClient } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';

import { createQueryKey, useDataSource } from '@/core/api';
import { reportBugsnag } from '@/core/crash';
import { useSession } from '@/core/session';
import { useGlobalLoading, useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets';

import { useChat } from '../connection/useChat';
import type { ChatChannel } from '../service/ChatChannel';
import { leaveChat, UnclearLeavingError } from './leaveChat';
import { PartnerLine } from './PartnerLine';
import { forgetClaim, hasReward, keepClaim, sendClaim } from './rewardClaims';
import { useChatChannelLeave } from './useChatChannelLeave';

type Leaving = { channel: ChatChannel; onSuccess?: () => void };

/** The one way out of a chat, wherever the user leaves it from. Both ways end without failing. */
export function useLeaveChannelBottomSheet() {
  const { t } = useTranslation();
  const { open: openSheet } = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const veil = useGlobalLoading();
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const { userId = 0 } = useSession();
  const { chatClient } = useChat();

  const tellFailure = (message = t('일시적인 오류가 발생했어요.t')) =>
    openToast({ type: 'negative', message });
  const { leaveMutation } = useChatChannelLeave({ onError: ({ message }) => tellFailure(message) });

  const confirm = (channel: ChatChannel) =>
    new Promise<boolean>((answer) => {
      const button = (label: string, isLeaving: boolean) => ({
        label,
        onPress: () => {
          answer(isLeaving);
          return true;
        },
      });
      openSheet({
        TitleComponent: <PartnerLine channel={channel} />,
        title: t('대화를 종료하시겠어요?.t'),
        description: t('종료된 대화는 더 이상 볼 수 없어요.t'),
        primaryButton: button(t('나가기.t'), true),
        secondaryButton: button(t('취소.t'), false),
        onClose: () => answer(false),
      });
    });

  const leaveChannel = async ({
    channel,
    skipBottomSheet = false,
    onSuccess,
  }: Leaving & { skipBottomSheet?: boolean }) => {
    if (!skipBottomSheet && !(await confirm(channel))) return;
    veil.open();
    try {
      let hasLeft = false;
      await leaveMutation.mutateAsync({ channel, onSuccess: () => (hasLeft = true) });
      veil.close();
      if (hasLeft) onSuccess?.();
    } catch {
      veil.close();
      tellFailure();
    }
  };

  /** For a chat whose cost the server gives back. */
  const leaveChannelAndGetReward = async ({
    channel,
    connectionId,
    onSuccess,
  }: Leaving & { connectionId: number }) => {
    if (!(await confirm(channel))) return;
    const claim = { chatServerUrl: channel.url, connectionId };
    const leaveWithClaim = async () => {
      // Kept before: the app may end at any moment after the leaving.
      keepClaim(userId, { ...claim, isLeavingUnclear: true });
      try {
        await leaveChat(chatClient, channel);
        keepClaim(userId, claim);
      } catch (error) {
        if (!(error instanceof UnclearLeavingError)) forgetClaim(userId, claim);
        throw error;
      }
    };
    veil.open();
    try {
      // The friend may have answered while the user was reading the question.
      if (!(await hasReward(channel.url, apiClient.connection.getConnection))) {
        void cache.invalidateQueries({ queryKey: createQueryKey('ChatConnection', channel.url) });
        openToast({ type: 'warn', message: t('더 이상 보상을 받을 수 없는 대화예요.t') });
        return;
      }
      await leaveWithClaim();
      await sendClaim(userId, claim, apiClient.connection.postConnectionReward);
      onSuccess?.();
    } catch (error) {
      reportBugsnag(error, {
        values: {
          context: '💬 useLeaveChannelBottomSheet leaveChannelAndGetReward',
          channelUrl: channel.url,
          connectionId,
        },
      });
      tellFailure();
    } finally {
      veil.close();
    }
  };

  return { leaveChannel, leaveChannelAndGetReward };
}
