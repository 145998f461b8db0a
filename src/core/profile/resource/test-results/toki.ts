import type { Language } from '@/core/api/records/common';

import { nameThePartner, type PersonalityTest } from './types';

/** A line that doesn't hold the whole title may end between its halves, but not within the first. */
const joinJapanese = (spark: string, heart: string) => `${[...spark].join('\u2060')}\u200B${heart}`;

type Half = Record<Language, readonly [title: string, description: string]>;

/** What catches the eye, by the upper-case letter of the code. */
const sparks: Record<string, Half> = {
  A: {
    ko: ['눈빛에', '말보다 눈이 먼저 마주치는 순간에 약해요.'],
    ja: ['視線×', '言葉より先に目が合う瞬間に弱いタイプ。'],
  },
  B: {
    ko: ['목소리에', '이름을 부르는 낮은 목소리 하나면 충분해요.'],
    ja: ['声×', '名前を呼ぶ低い声ひとつで十分です。'],
  },
  C: {
    ko: ['손끝에', '컵을 건네다 스친 손끝이 자꾸 생각나요.'],
    ja: ['指先×', 'カップを渡すときにふれた指先が、ずっと気になります。'],
  },
  D: {
    ko: ['향기에', '스쳐 간 향기만으로도 그 사람을 알아봐요.'],
    ja: ['香り×', 'すれ違った香りだけで、その人だとわかります。'],
  },
  E: {
    ko: ['웃음에', '나 때문에 웃는 얼굴을 보면 그날은 끝난 거예요.'],
    ja: ['笑顔×', '自分の話で笑ってくれたら、もう降参です。'],
  },
};

/** What happens then, by the lower-case letter. */
const hearts: Record<string, Half> = {
  a: {
    ko: ['첫눈에 반하는 타입', '마음이 정해지는 데 3초면 돼요. 대신 그 3초를 아주 오래 기억해요.'],
    ja: ['ひと目で恋するタイプ', '心が決まるまで3秒。そのかわり、その3秒をずっと覚えています。'],
  },
  b: {
    ko: [
      '천천히 스며드는 타입',
      '같은 자리에서 몇 번을 마주친 뒤에야, 기다리고 있었다는 걸 알아차려요.',
    ],
    ja: ['ゆっくり惹かれるタイプ', '同じ場所で何度か会ったあとで、待っていた自分に気づきます。'],
  },
  c: {
    ko: ['장난치다 설레는 타입', '투닥거리다가 갑자기 조용해지는 그 1초에 심장이 먼저 대답해요.'],
    ja: ['じゃれ合いに弱いタイプ', 'ふざけ合って急に静かになる、あの1秒に心臓が先に答えます。'],
  },
  d: {
    ko: [
      '밤새 생각하는 타입',
      '집에 돌아와 불을 끄면 그때부터 시작이에요. 오늘 장면을 처음부터 다시 틀어 봐요.',
    ],
    ja: ['一晩中考えるタイプ', '帰って電気を消してからが本番。今日の場面を最初から再生します。'],
  },
  e: {
    ko: ['티가 다 나는 타입', '숨기려고 할수록 귀가 빨개져요. 주변 사람들은 이미 다 알고 있어요.'],
    ja: [
      'すぐ顔に出るタイプ',
      '隠そうとするほど耳が赤くなります。まわりの人はもう気づいています。',
    ],
  },
};

export const tokiTest: PersonalityTest = {
  category: 'toki',
  shippedIn: [],
  ids: { ko: { test: 168, firstResult: 710 }, ja: { test: 41, firstResult: 250 } },
  results: Object.entries(sparks).flatMap(([upper, spark]) =>
    Object.entries(hearts).map(([lower, heart]) => {
      const code = `${upper}_${lower}`;
      return {
        name: code.toLowerCase(),
        code,
        best: code,
        ko: {
          title: `${spark.ko[0]} ${heart.ko[0]}`,
          description: `${spark.ko[1]} ${heart.ko[1]}`,
        },
        ja: {
          title: joinJapanese(spark.ja[0], heart.ja[0]),
          description: spark.ja[1] + heart.ja[1],
        },
      };
    }),
  ),
  getChemistry: nameThePartner,
};
