import type { Market } from '../../../src/core/api/records/common';
import type { NotificationMessageMeta } from '../../../src/core/api/records/notification';

/** Texts of the reason codes in suspension notices and warnings. */
export const messageReasons: Record<Market, Required<NotificationMessageMeta>> = {
  KR: {
    suspend: {
      fake_profile: '타인의 사진 도용',
      commercial: '상업적 목적의 이용',
      abusive: '욕설 및 비방',
      sexual: '음란성 메시지',
    },
    alert: {
      contact_exposure: '프로필에 연락처 노출',
      rude_message: '불쾌감을 주는 메시지',
      improper_photo: '부적절한 사진 사용',
    },
  },
  JP: {
    suspend: {
      fake_profile: '他人の写真の使用',
      commercial: '商業目的での利用',
      abusive: '暴言および誹謗中傷',
      sexual: 'わいせつなメッセージ',
    },
    alert: {
      contact_exposure: 'プロフィールへの連絡先の記載',
      rude_message: '相手を不快にさせるメッセージ',
      improper_photo: '不適切な写真の使用',
    },
  },
};
