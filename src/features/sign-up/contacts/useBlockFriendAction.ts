import { useTranslation } from 'react-i18next';

import { useMyProfile } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

import { useBlockContactsMutation } from './useBlockContactsMutation';
import { useContacts } from './useContacts';

/** The server takes no more of them at once. */
const MAX_CONTACTS = 10_000;
/** Even a quick answer leaves time to see that something is done. */
const SHORTEST_BLOCK_MS = 500;

type BlockOptions = {
  /** Runs at each confirming press. */
  eventLogCb: () => void;
};

/** Hides the user and the people in the device's contacts from each other. */
export function useBlockFriendAction() {
  const { t } = useTranslation();
  const { data: myProfile, refetch } = useMyProfile({ enabled: true });
  const { mutateAsync, isPending } = useBlockContactsMutation(() => void refetch());
  const { getContact } = useContacts();
  const bottomSheet = useBottomSheet();
  const toast = useTagNotification();

  const fail = (message: string) => {
    toast.open({ type: 'negative', message });
    return false;
  };

  const send = async (originalPhoneNumbers: string[]) => {
    try {
      await Promise.all([mutateAsync({ originalPhoneNumbers }), sleep(SHORTEST_BLOCK_MS)]);
    } catch {
      return fail(t('지인 차단 이용이 불가능합니다.t'));
    }
    toast.open({ type: 'positive', message: t('지인 차단이 완료되었어요.t') });
    return true;
  };

  const confirm = (numbers: string[], { eventLogCb }: BlockOptions) =>
    new Promise<boolean>((settle) => {
      const isTooMany = numbers.length > MAX_CONTACTS;
      const isOpen = bottomSheet.open({
        title: isTooMany
          ? t('연락처에 등록된\n지인을 차단할게요.t')
          : t('연락처에 등록된\n{{value}}명의 지인을 차단할게요.t', { value: numbers.length }),
        description: isTooMany
          ? t('가장 최근 연락처에 등록된 10,000명까지\n차단이 가능해요.t')
          : undefined,
        primaryButton: {
          label: t('차단하기.t'),
          onPress: async () => {
            eventLogCb();
            const isBlocked = await send(numbers);
            settle(isBlocked);
            return isBlocked;
          },
        },
        secondaryButton: { label: t('취소.t'), onPress: () => true },
        onClose: () => settle(false),
      });
      if (!isOpen) settle(false);
    });

  /** Tells whether the people were blocked; each way to fail has told the user why. */
  const block = async (options: BlockOptions): Promise<boolean> => {
    let numbers: string[] | null;
    try {
      numbers = await getContact();
    } catch {
      return fail(t('연락처에 등록된 지인을 가져오는 중 오류가 발생했어요.t'));
    }
    if (!numbers) return false;
    if (numbers.length === 0) return fail(t('연락처에 등록된 지인이 없어요.t'));
    return confirm(numbers, options);
  };

  return {
    blockedContactsCount: myProfile?.data.user.blockPhoneNumbers?.phoneNumbersCount ?? 0,
    block,
    isLoading: isPending,
  };
}
