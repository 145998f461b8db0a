import { useTranslation } from 'react-i18next';

import { ScreenName } from '@/core/navigation/ScreenName';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { useBlockPerson } from '@/people/safety/blockPerson';
import { useReportPerson } from '@/people/safety/reportPerson';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ProfileCardDetail } from '../detail/createProfileCardDetail';
import { listBehindCard, returnTo, type useProfileCardGoBack } from './useProfileCardGoBack';

type Card = {
  detail: Pick<ProfileCardDetail, 'userId' | 'profileId' | 'nickname' | 'firstImage'>;
  from?: string;
  goBackScreen: ReturnType<typeof useProfileCardGoBack>;
};

/** Reporting and blocking, behind the header's menu button. */
export function useProfileCardMenu({ detail, from, goBackScreen }: Card) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const reportPerson = useReportPerson();
  const blockPerson = useBlockPerson();
  const { userId, profileId, nickname, firstImage } = detail;
  const person = nickname === undefined ? undefined : { nickname, imageUrl: firstImage };

  const block = async (): Promise<void> => {
    const path = /^station/.test(from ?? '') ? 'station' : 'others';
    if (!(await blockPerson({ profileId, person, path, slidesOutOf: listBehindCard(from) })))
      return;
    goBackScreen({
      profileId,
      action: 'block',
      // The room behind the card has ended with the block.
      customGoBack:
        from === USER_PROFILE_CARD_FUNNEL.CHAT_ROOM_CHAT_ROOM
          ? () => returnTo(ScreenName.ChatTabScreen)
          : undefined,
    });
  };

  const flows: Record<string, () => unknown> = {
    report: () =>
      reportPerson({ targetUserId: userId, targetProfileId: profileId, person, path: 'profile' }),
    block,
  };

  return function handlePressMore(): void {
    openTextMenu(sheets, {
      title: t('문제가 있으신가요?.t'),
      textMenuList: [
        { id: 'report', label: t('신고하기.t') },
        { id: 'block', label: t('차단하기.t'), style: { color: MirvoColor.NotiRed } },
      ],
      onSuccess: async ({ id }) => {
        await pauseBetweenSheets('afterMenu');
        await flows[id]?.();
      },
    });
  };
}
