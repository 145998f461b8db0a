import type { ProfileResource } from '@/core/api/records/resource';

import { byId } from './byId';
import { japaneseAvoids } from './japaneseAvoids';
import { japaneseInterests } from './japaneseInterests';
import { japanesePlaces } from './japanesePlaces';
import { words } from './keywordCategory';
import { mbtiResults } from './mbtiResults';
import { listPersonalityTests } from './personalityTests';
import { shippedTestResults } from './testResults';

/** Addresses in it are paths of the web front end. */
export const japaneseResource = {
  interest: japaneseInterests,
  avoid: japaneseAvoids,
  datingStyle: {
    desiredRelationship: words('地元の友だち, 気楽なおしゃべり, 恋愛, よく分からない'),
    dateStyle: words(
      `頻繁に連絡する, 頻繁に会う, 一緒に旅行, グルメ&カフェ巡り, 一緒に自己啓発, アクティブデート, 展示&公演デート, おうちデート,
      優しいスキンシップ, 遠距離恋愛でもOK, 友達みたいな恋愛, 一緒に過ごす時間, 一緒に運動すること, サプライズプレゼント,
      思いやりある行動と言葉`,
    ),
  },
  lifestyle: words(
    `一人暮らし, 車あり, マイホームあり, 家族と同居, ルームメイトと同居, 寮暮らし, 規則正しい生活, 朝型人間, 犬がいる, 猫がいる,
    ペットがいる, 一人遊び得意, お出かけ好き, ヴィーガン, インドア派, 経済力高め, 朝トレ派, 夜トレ派, 自由に休みが取れる, シフト勤務,
    フレックス出勤, 在宅ワーク, 柔軟な働き方, ワーカホリック, 高収入, 夜勤あり, 週末勤務あり, ワークライフバランス重視`,
  ),
  location: japanesePlaces,
  personalityTest: listPersonalityTests('ja'),
  personalityTestDetail: byId([...mbtiResults('ja'), ...shippedTestResults('ja')]),
  mbti: {
    istj: '管理者(ISTJ)',
    isfj: '擁護者(ISFJ)',
    infj: '提唱者(INFJ)',
    intj: '建築家(INTJ)',
    istp: '巨匠(ISTP)',
    isfp: '冒険者(ISFP)',
    infp: '仲介者(INFP)',
    intp: '論理学者(INTP)',
    estp: '起業家(ESTP)',
    esfp: 'エンターテイナー(ESFP)',
    enfp: '運動家(ENFP)',
    entp: '討論者(ENTP)',
    estj: '幹部(ESTJ)',
    esfj: '領事(ESFJ)',
    enfj: '主人公(ENFJ)',
    entj: '指揮官(ENTJ)',
  },
} satisfies ProfileResource;
