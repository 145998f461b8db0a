import { useTranslation } from 'react-i18next';

import { failureWords } from '@/core/api';
import type { CommunityTagChoice } from '@/core/api/records/community';
import { sleep } from '@/core/sleep';
import { deviceKeyboard } from '@/platform/keyboard';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets';

import { useUpdateCommunityPersonalityTagMutation } from '../communityMutations';
import { CommunityPersonalityPicker } from './CommunityPersonalityPicker';
import { splitPersonalityTag } from './personalityTag';
import type { PickerOutcome } from './pickerOutcome';

const SEEN_AFTER_MS = 200;

/** Lets the user choose which test result others see in a category. */
export function usePersonalityTagPicker() {
  const { t } = useTranslation();
  const { open, close, getSheetId } = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const { mutateAsync: updateTag } = useUpdateCommunityPersonalityTagMutation({
    meta: failureWords.byCaller,
  });

  return (
    category: string,
    { selectedTag, availableTags }: CommunityTagChoice,
  ): Promise<PickerOutcome<string>> =>
    new Promise((resolve) => {
      const currentTag = splitPersonalityTag(selectedTag).tag;

      /** The server may answer when the user has gone on to another sheet. */
      const closeOwnSheet = () => {
        if (getSheetId() === sheetId) close();
      };

      const select = async (tag: string) => {
        if (tag === currentTag) return closeOwnSheet();
        try {
          await updateTag({ category, selectedTag: tag });
          // The mark is seen in its new place before the sheet goes.
          await sleep(SEEN_AFTER_MS);
          resolve({ action: 'selected', value: tag });
        } catch {
          openToast({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') });
        }
        closeOwnSheet();
      };

      deviceKeyboard.dismiss();
      open({
        title: t('어떤 성향을 보여줄까요?.t'),
        Body1Component: (
          <CommunityPersonalityPicker
            tagList={availableTags}
            selectedTag={currentTag}
            containerStyle={{ paddingHorizontal: 16, paddingTop: 16 }}
            onSelect={select}
          />
        ),
        onClose: () => resolve({ action: 'cancelled' }),
      });
      const sheetId = getSheetId();
    });
}
