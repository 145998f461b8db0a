import type { Market } from '../../../src/core/api/records/common';
import type { ConsumableActionType } from '../../../src/core/api/records/store';

export type LedgerEntry =
  ConsumableActionType | 'purchase' | 'welcome' | 'rating_reward' | 'connection_refund' | 'expired';

/** Names of the entries in the biscuit history. */
export const ledgerTexts: Record<Market, Record<LedgerEntry, string>> = {
  KR: {
    purchase: '비스킷 구매',
    welcome: '가입 축하 비스킷',
    rating_reward: '평가 보너스',
    connection_refund: '대화 비스킷 환급',
    expired: '사용기한 만료',
    send_like: '친구 신청',
    send_special_like: '스파크',
    open_connection: '대화 열기',
    profile_unlock: '프로필 보기',
    more_nearby_recommendation: '동네 친구 더 찾기',
    more_irregular_recommendation: '추천 더 보기',
    change_nickname: '닉네임 변경',
  },
  JP: {
    purchase: 'ビスケット購入',
    welcome: '新規登録プレゼント',
    rating_reward: '評価ボーナス',
    connection_refund: '返信なしによる返却',
    expired: '使用期限切れ',
    send_like: 'いいね',
    send_special_like: 'スーパーいいね',
    open_connection: 'トークを開始',
    profile_unlock: 'プロフィールを見る',
    more_nearby_recommendation: '近くの人をもっと見る',
    more_irregular_recommendation: 'おすすめをもっと見る',
    change_nickname: 'ニックネーム変更',
  },
};
