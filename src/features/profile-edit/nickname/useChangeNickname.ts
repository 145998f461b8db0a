import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useDataSource } from '@/core/api';
import type { ConsumableItem } from '@/core/api/records/store';
import { useMyProfile } from '@/core/session';
import { useActionPrice, usualPrices } from '@/core/store/actionPrice';
import { usePointSale } from '@/people/points/pointSale';
import { isPointNotEnoughError } from '@/people/refusals';
import { deviceKeyboard } from '@/platform/keyboard';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';

import { useEditToasts } from '../useEditToasts';
import { useSpacedName } from '../useSpacedName';

/** A new nickname costs biscuits, or one of the user's free changes. */
export function useChangeNickname() {
  const { t } = useTranslation();
  const { apiClient } = useDataSource();
  const { refetch: refetchMyProfile } = useMyProfile();
  const { refetch: refetchPrice, hasRunOut } = useActionPrice('change_nickname', {
    enabled: false,
  });
  const sellPoints = usePointSale();
  const sheet = useBottomSheet();
  const toast = useTagNotification();
  const leave = useLeaveScreen();
  const { showFailed } = useEditToasts();
  const spaced = useSpacedName();
  const [isChanging, setIsChanging] = useState(false);

  const getQuestion = ({ isConsumable, itemCategory, itemAmount }: Partial<ConsumableItem>) =>
    isConsumable && itemCategory === 'goods'
      ? {
          title: t('닉네임을 변경하시겠어요?.t'),
          description: itemAmount
            ? t('{{value}}회 무료로 할 수 있어요.t', { value: itemAmount })
            : undefined,
        }
      : {
          title: t('{{value}}비스킷으로 닉네임을 변경하시겠어요?.t', {
            value: itemAmount ?? usualPrices.change_nickname,
          }),
        };

  /** Resolves once the sheet has closed, whatever closed it. */
  const confirm = (question: ReturnType<typeof getQuestion>) =>
    new Promise<boolean>((resolve) => {
      let isConfirmed = false;
      const isOpen = sheet.open({
        ...question,
        costs: true,
        primaryButton: {
          label: t('닉네임 변경.t'),
          onPress: () => {
            isConfirmed = true;
            return true;
          },
        },
        secondaryButton: { label: t('돌아가기.t'), onPress: () => true },
        onClose: () => resolve(isConfirmed),
      });
      if (!isOpen) resolve(false);
    });

  /** Ends without a change when the user doesn't confirm it; fails once a refusal has been told. */
  const changeNickname = async (next: string, current: string | undefined): Promise<void> => {
    if (next === current) return;
    deviceKeyboard.dismiss();
    // A second press now would ask, and charge, once more.
    setIsChanging(true);
    const { data: price } = await refetchPrice();
    setIsChanging(false);
    if (!(await confirm(getQuestion(price ?? {})))) return;
    setIsChanging(true);
    if (await hasRunOut(price)) {
      await pauseBetweenSheets();
      return changeNickname(next, current);
    }
    try {
      await apiClient.profile.putNickname(next);
    } catch (error) {
      const isUnpaid = isPointNotEnoughError(error);
      if (isUnpaid) await pauseBetweenSheets('afterRefusal');
      setIsChanging(false);
      if (!isUnpaid) {
        showFailed(spaced(t('닉네임.t')));
        throw error;
      }
      const askAgain = () => changeNickname(next, current);
      await sellPoints({
        args: {
          title: t('비스킷을 구매해 닉네임을 변경하시겠어요?.t'),
          context: 'change_nickname',
        },
        onSuccess: askAgain,
        onClose: askAgain,
      });
      return;
    }
    void refetchMyProfile();
    void refetchPrice();
    toast.open({ type: 'positive', message: t('닉네임 변경이 완료되었어요.t') });
    setIsChanging(false);
    leave();
  };

  return { changeNickname, isChanging };
}
