import { MessageTypeEnum } from '@/core/api/MessageTypeEnum';
import type { TextKey } from '@/core/i18n';
import type { IconName } from '@/ui/icons/iconTable';

type Advice = { icon: IconName; title: TextKey; description: TextKey[] };

const aboutDocument: readonly Advice[] = [
  {
    icon: 'InfoOutlined',
    title: '유효한 신분증이 맞는지 확인해주세요.t',
    description: ['본인의 유효한 신분증으로만 본인 인증이 가능해요.t'],
  },
  {
    icon: 'InfoOutlined',
    title: '화면에 표시되는 안내를 따라주세요.t',
    description: ['얼굴이 바르게 인식될 수 있도록 안내를 따라주세요.t'],
  },
  {
    icon: 'InfoOutlined',
    title: '밝은 환경에서 진행해주세요.t',
    description: ['화면 밝기를 높이고 충분한 조명이 있는 환경에서 진행해주세요.t'],
  },
];

const aboutFace: readonly Advice[] = [
  {
    icon: 'FaceSmiling',
    title: '얼굴 전체가 보일 수 있도록 해주세요.t',
    description: ['눈, 코, 입이 모두 나올 수 있도록 밝은 곳에서 촬영해주세요.t'],
  },
  {
    icon: 'PersonOutlined',
    title: '등록된 첫번째 프로필 사진을 확인해주세요.t',
    description: [
      '· 프로필 사진에 얼굴(눈, 코, 입)이 보이는 사진이 있는지 확인해주세요.t',
      '· AI로 보정된 사진은 얼굴 대조에 실패할 수 있어요.t',
    ],
  },
];

/** What to do better next time, by the kind of the server's message about the failure. */
export const getFailureAdvice = (type?: string) => ({
  advice: type === MessageTypeEnum.IDENTITY_VERIFICATION_FAILED ? aboutDocument : aboutFace,
  /** The first photo may be what has to change. */
  hasPhotoLink: type === MessageTypeEnum.IMAGE_COMPARISON_FAILED,
});
