import { translate } from '@/core/i18n';

/** Texts for a dialog in which people say why they leave a chat. */
export const chatLabels = {
  leave: {
    title: translate('대화 나가기.t'),
    buttonLabel: translate('나가기.t'),
    reasons: [
      translate('답변이 없음.t'),
      translate('내 취향이 아님.t'),
      translate('무성의한 답변.t'),
      translate('부적절한 메시지.t'),
      translate('잘못된 오프라인 행동.t'),
    ],
  },
};
