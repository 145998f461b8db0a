import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { useMyProfile } from '@/core/session';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';

import { askForTip } from '../message/askForTip';

/** Lets the user tell the neighbourhood something, change it or take it back. */
export function useUpdateNearbyMessage({
  nearbyMessageUserCount,
}: {
  nearbyMessageUserCount: number;
}) {
  const { data: me } = useMyProfile();
  const { updateProfile } = useProfileMutation();
  const sheets = useBottomSheet();
  const { open: openToast } = useTagNotification();

  const save = (nearbyMessage: string) =>
    updateProfile.mutateAsync({ property: { nearbyMessage } });

  const editMessage = async (message?: string, draft?: string): Promise<void> => {
    const { action, value } = await askForTip(sheets, {
      message,
      draft,
      messageTotalCount: nearbyMessageUserCount,
    });
    if (action !== 'primary' || !value.message) return;
    try {
      await save(value.message);
      openToast({ type: 'positive', message: '상태 메시지가 등록되었어요' });
    } catch {
      openToast({ type: 'negative', message: '상태 메시지 업데이트에 실패했어요' });
      await pauseBetweenSheets();
      await editMessage(message, value.message);
    }
  };

  const removeMessage = async () => {
    try {
      await save('');
    } catch {
      openToast({ type: 'negative', message: '상태 메시지 삭제에 실패했어요' });
    }
  };

  return function handleUpdateNearbyMessage() {
    const message = me?.data.profile.property.nearbyMessage;
    if (!message) {
      void editMessage();
      return;
    }
    openTextMenu(sheets, {
      title: '무엇을 하시겠어요?',
      textMenuList: [
        { id: 'modify', label: '메시지 수정하기' },
        { id: 'remove', label: '메시지 내리기' },
      ],
      onSuccess: async ({ id }) => {
        await pauseBetweenSheets();
        await (id === 'modify' ? editMessage(message) : removeMessage());
      },
    });
  };
}
