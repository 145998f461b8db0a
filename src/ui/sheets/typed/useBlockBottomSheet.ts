import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { getErrorType } from '@/core/api';
import { useTagNotification } from '@/ui/overlays';

import type { OpenSheet } from '../sheetController';
import { useCreateBlockMutation } from './blockMutations';

export type BlockOptions = {
  profileId: number;
  /** Names where in the app the block is made. */
  path: string;
  /** Runs when the server has blocked the person. */
  onPrimaryAction?: () => void | Promise<void>;
  onClose?: () => void;
};

const PAUSE_MS = 300;

export function useBlockBottomSheet() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const { mutateAsync: postBlock } = useCreateBlockMutation();
  const isInFlight = useRef(false);

  /** Whether the sheet may close. */
  const block = async ({ profileId, path, onPrimaryAction }: BlockOptions) => {
    try {
      await postBlock({ targetProfileId: profileId, path });
    } catch (error) {
      if (getErrorType(error) === 'already_done_error') {
        openToast({ type: 'positive', message: t('이미 차단된 사용자입니다.t') });
        return true;
      }
      openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') });
      return false;
    }
    setTimeout(
      () => openToast({ type: 'positive', message: t('차단이 완료되었습니다.t') }),
      PAUSE_MS,
    );
    await onPrimaryAction?.();
    return true;
  };

  const openBlockBottomSheet: OpenSheet<BlockOptions> = (options, host) => {
    const handlePrimary = async () => {
      if (isInFlight.current) return false;
      isInFlight.current = true;
      try {
        return await block(options);
      } finally {
        setTimeout(() => {
          isInFlight.current = false;
        }, PAUSE_MS);
      }
    };
    host.open({
      title: t('차단하시겠어요?.t'),
      description: t('서로를 더 이상 볼 수 없어요.t'),
      primaryButton: { label: t('차단하기.t'), onPress: handlePrimary },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
      onClose: options.onClose,
    });
  };

  return { openBlockBottomSheet };
}
