import { useTranslation } from 'react-i18next';

import type { SettingType } from '@/core/api/records/setting';
import type { TextKey } from '@/core/i18n';
import { useSession, type Gender } from '@/core/session';

type Entry = { type: SettingType; title: TextKey; caption?: TextKey };

const defaultEntries: readonly Entry[] = [
  {
    type: 'newRecommendation',
    title: '오늘의 추천.t',
    caption: '“회원님을 위한 친구를 추천해드려요”.t',
  },
  {
    type: 'newMessageConnection',
    title: '대화 메시지.t',
    caption: '“상대방 : 안녕하세요 :) 좋은 아침이에요”.t',
  },
  {
    type: 'receiveRatingUp',
    title: '내가 받은 관심.t',
    caption: '“누군가 회원님에게 관심을 보냈어요👍”.t',
  },
  {
    type: 'profileView',
    title: '내 프로필을 조회한 친구 알림.t',
    caption: '“누군가가 조금 전 내 프로필을 조회했어요”.t',
  },
  {
    type: 'receiveSpecialLike',
    title: '내가 받은 스파크.t',
    caption: '“누군가에게 스파크를 받았어요✨”.t',
  },
  {
    type: 'receiveLike',
    title: '내가 받은 친구 신청.t',
    caption: '“누군가에게 친구 신청을 받았어요💜”.t',
  },
  {
    type: 'readSendLike',
    title: '친구 신청 확인.t',
    caption: '“누군가가 회원님이 보낸 친구 신청을 확인했어요”.t',
  },
  {
    type: 'acceptLike',
    title: '친구 연결됨.t',
    caption: '“축하해요🎉 상대방과 친구가 되었어요”.t',
  },
  {
    type: 'preExpirePoint',
    title: '비스킷 사용기한 알림.t',
    caption: '비스킷 사용기한 만료 사전 안내 알림.t',
  },
];

const irregularEntries: readonly Entry[] = [
  {
    type: 'nearbyNeighborhood',
    title: '동네 친구 추천.t',
    caption: '“회원님을 위한 동네 친구를 추천해드려요”.t',
  },
  {
    type: 'recentlyConnect',
    title: '최근 접속한 친구 추천.t',
    caption: '“회원님, 최근 접속한 친구를 추천해드려요”.t',
  },
  {
    type: 'recentlyJoin',
    title: '최근 가입 친구 추천.t',
    caption: '“회원님, 최근 가입한 친구를 추천해드려요”.t',
  },
  {
    type: 'highAttractive',
    title: '상위 매력 친구 추천.t',
    caption: '“회원님, 상위 매력 친구를 추천해드려요”.t',
  },
];

/** One field, two themes: men and everybody else are recommended different people under it. */
const themeEntry = (gender: Gender | undefined): Entry =>
  gender === 'M'
    ? {
        type: 'personalityTestYasu',
        title: '낮성향 밤성향 친구 추천.t',
        caption: '“회원님, 낮밤의 반전 매력 친구를 추천해드려요”.t',
      }
    : {
        type: 'personalityTestYasu',
        title: '키 큰 친구 추천.t',
        caption: '“회원님, 키가 큰 친구를 추천해드려요”.t',
      };

const marketingEntries: readonly Entry[] = [
  { type: 'marketingConsent', title: '마케팅 수신 동의.t' },
];

export type NotificationSettingItem = { type: SettingType; title: string; caption: string };

/** The notifications that the user can choose, each with the name of its setting. */
export function useNotificationSettingItems() {
  const { t } = useTranslation();
  const { gender } = useSession();
  const translated = (entries: readonly Entry[]): NotificationSettingItem[] =>
    entries.map(({ type, title, caption }) => ({
      type,
      title: t(title),
      caption: caption ? t(caption) : '',
    }));
  return {
    default: translated(
      defaultEntries.filter(({ type }) => gender === 'M' || type !== 'profileView'),
    ),
    irregularPick: translated([...irregularEntries, themeEntry(gender)]),
    marketing: translated(marketingEntries),
  };
}
