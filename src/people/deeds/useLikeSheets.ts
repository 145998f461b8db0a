import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';

import { useDataSource } from '@/core/api';
import type { LikeCategory } from '@/core/api/records/person';
import type { LikeRequest, LikeResponse } from '@/core/api/records/relation';
import { useMyProfile } from '@/core/session';
import { getStoredBoolean, setStoredBoolean, storeKey } from '@/core/storage';
import { useActionPrice } from '@/core/store/actionPrice';
import { useTagNotification } from '@/ui/overlays';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';

import { usePointSale } from '../points/pointSale';
import { isAlreadyDoneError, isPointNotEnoughError } from '../refusals';
import { askForLike } from '../sheets/askForLike';
import { askForSpark } from '../sheets/askForSpark';
import { getLikePrice, getSparkPrice } from './likePrices';

export type SendLikeRequest = Pick<LikeRequest, 'targetNickname' | 'sourceType' | 'sourceId'> & {
  targetProfileId: number;
  /** Where in the app the like was made. */
  path: string;
  /** The tags that the other person's profile carried at that moment. */
  tags: string[] | null;
  /** Whom the sheets show. */
  profile?: { imageUrl: string; nickname: string };
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  likeDescription?: string;
  specialLikeDescription?: string;
};

/** Women get a free like again after so many hours. */
const FREE_LIKE_HOURS = 5;

const kinds = {
  like: {
    sentText: '친구 신청이 완료 되었어요.t',
    refusedText: '상대에게 친구 신청할 수 없어요.t',
    purchaseTitle: '비스킷을 구매해 친구 신청하시겠어요?.t',
    purchaseContext: 'send_like',
    pause: 'afterSheet',
  },
  special_like: {
    sentText: '스파크 신청이 완료 되었어요.t',
    refusedText: '상대에게 스파크 신청할 수 없어요.t',
    purchaseTitle: '비스킷으로 스파크를 보내시겠어요?.t',
    purchaseContext: 'send_special_like',
    pause: 'afterRefusedSpark',
  },
} as const satisfies Record<LikeCategory, object>;

/** True once on a device, and once more after a sign-out. */
async function isFirstLikeSheet(): Promise<boolean> {
  const wasShown = await getStoredBoolean(storeKey.bottomSheetSpecialLikeTooltipShown);
  void setStoredBoolean(storeKey.bottomSheetSpecialLikeTooltipShown, true);
  return !wasShown;
}

/**
 * Sends likes and sparks from anywhere in the app: asks first, tells how it ended, and sells points when
 * they don't reach. Fails with "close_bottom_sheet" when the user leaves the like's or the spark's sheet.
 */
export function useLikeSheets() {
  const { t } = useTranslation();
  const { data: me } = useMyProfile();
  const sheets = useBottomSheet();
  const { open: openToast } = useTagNotification();
  const { apiClient } = useDataSource();
  const sellPoints = usePointSale();
  const { refetch: refetchLikeItem, hasRunOut } = useActionPrice('send_like', { enabled: false });
  const { refetch: refetchSparkItem } = useActionPrice('send_special_like', { enabled: false });

  /** `repeat` starts over, sheet and price included. */
  const post = async (
    category: LikeCategory,
    request: SendLikeRequest,
    repeat: () => Promise<LikeResponse>,
    message?: string,
  ): Promise<LikeResponse> => {
    const { targetProfileId, path, tags, targetNickname, sourceType, sourceId } = request;
    const { sentText, refusedText, purchaseTitle, purchaseContext, pause } = kinds[category];
    try {
      const { data } = await apiClient.relation.postLikeSend({
        targetProfileId,
        category,
        message,
        path,
        tags,
        targetNickname,
        sourceType,
        sourceId,
      });
      openToast({ type: 'positive', message: t(sentText) });
      return data;
    } catch (error) {
      if (isAlreadyDoneError(error)) openToast({ type: 'warn', message: t(refusedText) });
      if (!isPointNotEnoughError(error)) throw error;
    }
    const { profile, customHeaderComponent } = request;
    await pauseBetweenSheets(pause);
    return sellPoints({
      args: {
        title: t(purchaseTitle),
        profile: profile && { ...profile, position: 'header' },
        customHeaderComponent,
        context: purchaseContext,
      },
      onSuccess: repeat,
      onClose: repeat,
    });
  };

  const describeLike = ({ likeDescription }: SendLikeRequest, isFree: boolean) => {
    if (likeDescription) return likeDescription;
    if (isFree || me?.data.profile.gender !== 'F') return undefined;
    return t('{{value}}시간에 한 번씩 무료로 할 수 있어요.t', { value: FREE_LIKE_HOURS });
  };

  const sendLike = async (request: SendLikeRequest): Promise<LikeResponse> => {
    const { data: item } = await refetchLikeItem();
    const { isFree, point } = getLikePrice(item);
    const { action } = await askForLike(sheets, {
      title: t('친구 신청하시겠어요?.t'),
      description: describeLike(request, isFree),
      profile: request.profile,
      customHeaderComponent: request.customHeaderComponent,
      showPoint: point > 0,
      point,
      showOnboarding: await isFirstLikeSheet(),
    });
    switch (action) {
      case 'send-like':
        if (await hasRunOut(item)) {
          await pauseBetweenSheets();
          return sendLike(request);
        }
        return post('like', request, () => sendLike(request));
      case 'special-like':
        await pauseBetweenSheets();
        return sendSpecialLike(request);
      case 'close':
        throw new Error('close_bottom_sheet');
      default:
        throw new Error('unexpected_action');
    }
  };

  const sendSpecialLike = async (
    request: SendLikeRequest,
    message?: string,
  ): Promise<LikeResponse> => {
    const { data: item } = await refetchSparkItem();
    const { nickname = '', images = [] } = me?.data.profile ?? {};
    const { action, value } = await askForSpark(sheets, {
      title: t('스파크로 연결률을 2배 올려보세요.t'),
      description:
        request.specialLikeDescription ??
        t('메시지와 함께 내 프로필이 상대에게 가장 먼저 노출돼요.t'),
      profile: request.profile,
      myProfile: { nickname, imageUrl: images[0]?.path ?? '' },
      customHeaderComponent: request.customHeaderComponent,
      message,
      showPoint: true,
      point: getSparkPrice(item),
      buttonLabel: t('스파크.t'),
    });
    switch (action) {
      case 'send-special-like': {
        const typed = value.message;
        return post('special_like', request, () => sendSpecialLike(request, typed), typed);
      }
      case 'close':
        throw new Error('close_bottom_sheet');
      default:
        throw new Error('unexpected_action');
    }
  };

  return { sendLike, sendSpecialLike };
}
