import { useTranslation } from 'react-i18next';

import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { useBlockPerson } from '@/people/safety/blockPerson';
import { useReportPerson } from '@/people/safety/reportPerson';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';
import { MirvoColor } from '@/ui/tokens/colors';

/** Asks what is wrong with a person. Reporting leaves the card where it is. */
export function useReportOrBlock(onBlock: (item: RatingItem) => void) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const reportPerson = useReportPerson();
  const blockPerson = useBlockPerson();

  return (item: RatingItem) => {
    const { userId, profileId, card, profileImageUrls } = item;
    const person = { nickname: card.profile.profile.nickname, imageUrl: profileImageUrls[0] };
    openTextMenu(sheets, {
      title: t('문제가 있으신가요?.t'),
      textMenuList: [
        { id: 'report', label: t('신고하기.t') },
        { id: 'block', label: t('차단하기.t'), style: { color: MirvoColor.NotiRed } },
      ],
      onSuccess: async ({ id }) => {
        await pauseBetweenSheets();
        if (id === 'report') {
          await reportPerson({
            targetUserId: userId,
            targetProfileId: profileId,
            person,
            path: 'recommendation',
          });
          return;
        }
        if (await blockPerson({ profileId, person, path: 'home', slidesOutOf: 'RatingDeck' }))
          onBlock(item);
      },
    });
  };
}
