import { translate } from '@/core/i18n';

import { recordDeed } from '../deeds/recordDeed';
import type { DoneDeed } from '../deeds/recordDeed';
import { renewIfGone } from '../deeds/renewIfGone';
import { isAlreadyDoneError } from '../refusals';
import { PersonLine } from '../sheets/PersonLine';
import type { Person } from '../sheets/personHeader';
import { useSafetyTools } from './safetyTools';
import type { SafetyTools } from './safetyTools';

type Block = Pick<DoneDeed, 'slidesOutOf'> & {
  profileId: number;
  /** Whom the sheet names. Web pages don't tell. */
  person?: Person;
  /** Names where in the app the block is made. */
  path: string;
};

const PAUSE_MS = 300;

/** Asks whether to block somebody. Gives whether the user has done so now. */
export async function blockPerson(
  { apiClient, queryClient, sheets, openToast }: SafetyTools,
  { profileId, person, path, slidesOutOf }: Block,
): Promise<boolean> {
  /** Who has closed the sheet before the server's answer gets no more word of it, and lets nobody slide out. */
  let isAwaited = true;

  /** Whether the sheet may close. */
  const block = async (onBlocked: () => void): Promise<boolean> => {
    try {
      await apiClient.block.postBlock({ targetProfileId: profileId, path });
    } catch (error) {
      if (isAlreadyDoneError(error)) {
        void recordDeed(queryClient, { deed: 'block', profileId });
        openToast({ type: 'positive', message: translate('이미 차단된 사용자입니다.t') });
        return true;
      }
      openToast({ type: 'negative', message: translate('일시적인 오류가 발생했어요.t') });
      renewIfGone(queryClient, error);
      return false;
    }
    void recordDeed(queryClient, {
      deed: 'block',
      profileId,
      slidesOutOf: isAwaited ? slidesOutOf : undefined,
    });
    setTimeout(
      () => openToast({ type: 'positive', message: translate('차단이 완료되었습니다.t') }),
      PAUSE_MS,
    );
    onBlocked();
    return true;
  };

  let isInFlight = false;
  const blockOnce = async (onBlocked: () => void) => {
    if (isInFlight) return false;
    isInFlight = true;
    const mayClose = await block(onBlocked);
    setTimeout(() => {
      isInFlight = false;
    }, PAUSE_MS);
    return mayClose;
  };

  const { action } = await sheets.ask<{ action: 'blocked' }>((choose) => ({
    TitleComponent: person && <PersonLine {...person} />,
    title: translate('차단하시겠어요?.t'),
    description: translate('서로를 더 이상 볼 수 없어요.t'),
    primaryButton: {
      label: translate('차단하기.t'),
      onPress: () => blockOnce(() => choose({ action: 'blocked' })),
    },
    secondaryButton: { label: translate('취소.t'), onPress: () => true },
  }));
  isAwaited = false;
  return action === 'blocked';
}

export function useBlockPerson() {
  const tools = useSafetyTools();
  return (block: Block) => blockPerson(tools, block);
}
