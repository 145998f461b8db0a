import type { ProfileResource } from '@/core/api/records/resource';

import { byId } from './byId';
import { words } from './keywordCategory';
import { koreanAvoids } from './koreanAvoids';
import { koreanInterests } from './koreanInterests';
import { mbtiResults } from './mbtiResults';
import { listPersonalityTests } from './personalityTests';
import { shippedTestResults } from './testResults';

/** Addresses in it are paths of the web front end. */
export const koreanResource = {
  religion: {
    no_religion: '무교',
    christian: '기독교',
    buddhist: '불교',
    catholic: '천주교',
    won_buddhist: '원불교',
    muslim: '이슬람교',
    hindu: '힌두교',
    jewish: '유대교',
    sikh: '시크교',
    anglican: '성공회',
    eastern_orthodox: '동방정교회',
    folk_religion: '민속 신앙',
    other: '기타',
  },
  interest: koreanInterests,
  avoid: koreanAvoids,
  datingStyle: {
    desiredRelationship: words('동네 친구, 편안한 대화, 연애, 잘 모르겠어요'),
    dateStyle: words(
      `자주 연락하기, 자주 만나기, 함께 여행, 맛집&카페 투어, 같이 자기계발, 활동적인 데이트, 전시&공연 데이트, 집 데이트,
      다정한 스킨십하기, 롱디도 괜찮아요, 친구같은 연애, 함께 시간보내기, 운동 같이하기, 깜짝 선물주기, 배려하는 행동과 말`,
    ),
  },
  lifestyle: words(
    `혼자 살아요, 차가 있어요, 집이 있어요, 가족과 지내요, 룸메이트 있어요, 기숙사/숙소 살아요, 주말 예배, 평일 예배,
    규칙적인 생활, 새벽형, 아침형, 반려견, 반려묘, 반려동물, 혼자 잘 놀아요, 외출을 좋아해요, 비건, 집돌이/집순이,
    높은 경제력, 오전 운동, 저녁 운동, 자유로운 휴가 사용, 스케줄 근무, 자율 출퇴근, 재택 근무, 유연 근무, 워커홀릭,
    고액 연봉, 야간 근무, 주말 근무, 워라밸 추구`,
  ),
  personalityTest: listPersonalityTests('ko'),
  personalityTestDetail: byId([...mbtiResults('ko'), ...shippedTestResults('ko')]),
} satisfies ProfileResource;
