import { translate, type TextKey } from '@/core/i18n';

type MbtiAnswerOption = { answer: string; mbti: string };

export type MbtiQuestion = {
  question: string;
  answers: [MbtiAnswerOption, MbtiAnswerOption];
  /** The points that the chosen answer's letter gets. */
  score: number;
};

type Answer = readonly [text: TextKey, letter: string];
type Row = readonly [question: TextKey, first: Answer, second: Answer, score: number];

/** Each pair of letters shares 25 points over its four questions, so that a finished test can't tie. */
const rows: readonly Row[] = [
  [
    '친구가 “우주여행 가는 꿈 꿨어”라고 한다면?.t',
    ['요즘 피곤했나 보네. 잠은 잘 잤어?.t', 'S'],
    ['어느 행성이었어? 나도 거기 있었어?.t', 'N'],
    6,
  ],
  [
    '썸 타는 사람이 면접에 떨어졌대요. 내 첫마디는?.t',
    ['속상했겠다. 맛있는 거 먹으러 가자.t', 'F'],
    ['어떤 질문이 어려웠어? 같이 정리해 보자.t', 'T'],
    6,
  ],
  [
    '내일은 데이트! 전날 밤의 나는?.t',
    ['만나서 정하면 되지. 발길 닿는 대로!.t', 'P'],
    ['식당 예약 끝. 비 오면 갈 곳도 찾아 뒀어.t', 'J'],
    5,
  ],
  [
    '금요일 퇴근길, 갑자기 약속이 취소됐어요.t',
    ['사실 좀 좋아. 이불 속으로 직행이야.t', 'I'],
    ['아쉽다. 지금 나올 수 있는 사람 없나?.t', 'E'],
    5,
  ],
  [
    '여행 첫날, 숙소에 짐을 풀고 나서 나는?.t',
    ['일정표를 한 번 더 봐야 마음이 놓여.t', 'J'],
    ['일단 나가자. 골목이 알려 줄 거야.t', 'P'],
    6,
  ],
  [
    '영화가 끝나고 극장을 나오며 먼저 하는 말은?.t',
    ['중간에 그 장면, 앞뒤가 안 맞지 않아?.t', 'T'],
    ['마지막 표정 봤어? 나 울 뻔했잖아.t', 'F'],
    5,
  ],
  [
    '친구와 크게 다퉜어요. 듣고 싶은 말은?.t',
    ['네 마음이 그런 줄 몰랐어. 미안해.t', 'F'],
    ['왜 그랬는지 말할게. 앞으로는 이렇게 하자.t', 'T'],
    7,
  ],
  [
    '새로운 모임에 처음 간 날, 나는?.t',
    ['먼저 말 걸어 주는 사람이 제일 고마워.t', 'I'],
    ['한 시간이면 모두의 이름을 외워.t', 'E'],
    7,
  ],
  [
    '힘든 한 주가 끝났어요. 어떻게 충전할까요?.t',
    ['사람들 만나서 실컷 떠들래.t', 'E'],
    ['휴대폰 끄고 혼자 있을래.t', 'I'],
    7,
  ],
  [
    '기분 좋은 소식이 생긴 순간, 나는?.t',
    ['단톡방에 제일 먼저 자랑해.t', 'E'],
    ['혼자 히죽거리다가 한 명한테만 말해.t', 'I'],
    6,
  ],
  [
    '처음 가 보는 식당에서 메뉴를 고를 때.t',
    ['이름이 신기한 메뉴에 마음이 끌려.t', 'N'],
    ['후기 많은 대표 메뉴가 안심이지.t', 'S'],
    5,
  ],
  [
    '버스 창밖을 보며 멍하니 하는 생각은?.t',
    ['저녁 뭐 먹지? 빨래는 걷었나?.t', 'S'],
    ['만약 저 구름 위에 마을이 있다면.t', 'N'],
    7,
  ],
  [
    '애인이 물어요. “나 머리 잘랐는데 어때?”.t',
    ['솔직히 말하면 전이 더 잘 어울렸어.t', 'T'],
    ['기대하는 눈이잖아. 일단 잘 어울린다고 해.t', 'F'],
    7,
  ],
  [
    '마감까지 일주일 남은 일이 있다면?.t',
    ['오늘부터 조금씩 나눠서 해.t', 'J'],
    ['진짜 힘은 마감 전날 밤에 나와.t', 'P'],
    7,
  ],
  [
    '친구가 “지금 바다 보러 갈래?”라고 해요.t',
    ['좋아, 10분 뒤에 내려갈게!.t', 'P'],
    ['갑자기? 이번 주말로 날짜부터 잡자.t', 'J'],
    7,
  ],
  [
    '좋아하는 사람이 생기면 머릿속에서는?.t',
    ['벌써 둘이 나란히 할머니 할아버지가 됐어.t', 'N'],
    ['다음엔 언제 만날지, 무슨 말 할지 생각해.t', 'S'],
    7,
  ],
];

const toOption = ([text, mbti]: Answer): MbtiAnswerOption => ({ answer: translate(text), mbti });

/** The questions of the MBTI test, in the language of the moment. */
export const getMbtiQnaTestData = (): MbtiQuestion[] =>
  rows.map(([question, first, second, score]) => ({
    question: translate(question),
    answers: [toOption(first), toOption(second)],
    score,
  }));
