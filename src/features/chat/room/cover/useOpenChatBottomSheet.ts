import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { createQueryKey, failureWords, useDataSource } from '@/core/api';
import type { ConsumableItem } from '@/core/api/records/store';
import { isFree, useActionPrice, usualPrices } from '@/core/store/actionPrice';
import { usePurchaseContext } from '@/features/store/core/PurchaseProvider';
import { useSubscriptionPurchase } from '@/features/store/flows/useSubscriptionPurchase';
import { askForPoints } from '@/people/points/askForPoints';
import { usePointSale } from '@/people/points/pointSale';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';

import { useChatRoom } from '../state/useChatRoom';
import { readOpenChatFailure } from './openChatFailure';

type OpenChatParams = {
  chatServerUrl: string;
  connectionId: number;
  targetProfileId: number;
  /** Whom the sheets show. */
  profile: { nickname: string; imageUrl?: string };
};

type OpenChatResult = { data: { useType?: string } };

const context = 'open_connection';

const priceOf = ({ itemAmount }: ConsumableItem) => itemAmount ?? usualPrices.open_connection;

/** Opens a chat, and sells what that takes. Fails when the user leaves a sheet. */
export function useOpenChatBottomSheet() {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { channel, refetchConnection } = useChatRoom();
  const { open: openToast } = useTagNotification();
  const sheets = useBottomSheet();
  const { subscription } = usePurchaseContext();
  const sellPoints = usePointSale();
  const { purchaseSubscriptionWithBottomSheet } = useSubscriptionPurchase();
  const { consumableItem, refetch: refetchConsumableItem, hasRunOut } = useActionPrice(context);
  const [isChecking, setIsChecking] = useState(false);

  /** Whoever opened the chat, the cover goes once the server's record tells so. */
  const showOpened = () => {
    // Once the price has left the screen with the cover. The next chat must not open unasked, and cost
    // biscuits, because this one was free.
    void refetchConnection().then(() =>
      queryClient.resetQueries({ queryKey: createQueryKey('StoreConsumableItem', context) }),
    );
    channel?.refresh().catch(() => undefined);
  };

  const { mutateAsync: openConnection, isPending: isPendingOpenChat } = useMutation({
    meta: failureWords.byCaller,
    mutationFn: ({ chatServerUrl, connectionId, targetProfileId }: OpenChatParams) =>
      apiClient.connection.putConnection({ chatServerUrl, connectionId, targetProfileId }),
    onSuccess: showOpened,
  });

  const explainFailure = (error: unknown) => {
    const failure = readOpenChatFailure(error);
    if (failure === 'alreadyOpen') {
      openToast({ type: 'accent', message: t('이미 시작된 대화에요.t') });
      showOpened();
    } else if (failure === 'userMissing') {
      openToast({ type: 'negative', message: t('유저가 존재하지 않습니다..t') });
    } else {
      openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });
    }
  };

  const confirmPrice = async ({ profile }: OpenChatParams, price: number) => {
    const { action } = await askForPoints(sheets, {
      title: t('{{value}}비스킷으로 대화를 시작하시겠어요?.t', { value: price }),
      point: price,
      buttonTitle: t('대화 시작.t'),
      profile,
    });
    if (action === 'close') throw new Error('close_bottom_sheet');
  };

  /** What was free when the screen opened may cost biscuits by now. A second press must wait for the answer. */
  const check = async (ask: () => Promise<boolean>) => {
    setIsChecking(true);
    const answer = await ask();
    setIsChecking(false);
    return answer;
  };

  const openAnew = async (item: ConsumableItem, params: OpenChatParams) =>
    openFor((await refetchConsumableItem()).data ?? item, params);

  const openFor = async (item: ConsumableItem, params: OpenChatParams): Promise<OpenChatResult> => {
    if (!isFree(item)) await confirmPrice(params, priceOf(item));
    else if (await check(() => hasRunOut(item))) return openAnew(item, params);
    try {
      return await openConnection(params);
    } catch (error) {
      if (readOpenChatFailure(error) !== 'pointShortage') {
        explainFailure(error);
        throw error;
      }
    }
    await pauseBetweenSheets();
    return sellPoints({
      args: {
        title: t('비스킷을 구매해 대화를 시작하시겠어요?.t'),
        description: t('반가운 인사로 대화를 시작해 보세요.t'),
        profile: { ...params.profile, position: 'header' },
        context,
      },
      // What was bought may have made the chat free.
      onSuccess: () => openAnew(item, params),
    });
  };

  const openWithPlan = async (params: OpenChatParams): Promise<OpenChatResult> => {
    try {
      return await openConnection(params);
    } catch (error) {
      explainFailure(error);
      throw error;
    }
  };

  const openChatWithSubscription = async (params: OpenChatParams): Promise<OpenChatResult> =>
    (await check(subscription.refetchSubscriptionStatus))
      ? openWithPlan(params)
      : purchaseSubscriptionWithBottomSheet({
          args: { type: 'open_chat', context },
          onSuccess: () => openWithPlan(params),
        });

  return {
    openChat: (params: OpenChatParams) => openFor(consumableItem, params),
    openChatWithSubscription,
    isPendingOpenChat: isPendingOpenChat || isChecking,
    isOpenChatFree: isFree(consumableItem),
    openChatItemAmount: priceOf(consumableItem),
  };
}
