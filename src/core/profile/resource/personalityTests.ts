import type { Language } from '@/core/api/records/common';
import type { PersonalityTestRecord } from '@/core/api/records/resource';

import { createdAt } from './testResults';

type Row = readonly [id: number, name: string, title: string, subtitle?: string];

const rows: Record<Language, readonly Row[]> = {
  ko: [
    [8, 'mbti', 'MBTI', '나는 어떤 동물일까?'],
    [9, 'sync_dating', '데이트 성향'],
    [10, 'sync_touch', '스킨십 성향'],
    [11, 'sync_alcohol', '음주 성향'],
    [12, 'sync_money', '소비 성향'],
    [13, 'hormone', '에겐테토 성향', '나는 에겐일까, 테토일까?'],
    [14, 'fetish', '은밀한 성향', '나도 몰랐던 설렘 포인트'],
    [15, 'love', '러브 성향', '사랑할 때의 나는 어떤 사람일까?'],
    [67, 'yasu', '낮밤 성향', '낮의 나와 밤의 나'],
    [100, 'bdsm', '19금 성향', '둘만 아는 취향 이야기'],
    [166, 'jealousy', '질투 성향', '내 질투는 몇 단계?'],
  ],
  ja: [
    [1, 'mbti', 'MBTI', 'あなたはどの動物？'],
    [34, 'love', 'ラブタイプ', '恋をしているときの自分は？'],
    [35, 'fetish', 'ひそかなタイプ', '自分でも知らなかったときめき'],
    [36, 'bdsm', 'R18タイプ', 'ふたりだけの好みの話'],
  ],
};

/** Tests with pages of their own outside the app. */
const published = ['yasu', 'bdsm', 'jealousy'];

const pagesOf = (name: string) => ({
  linkSelf: `/ko/${name}/`,
  linkTarget: `/ko/${name}/partner/`,
  linkMarketing: `/ko/${name}/welcome/`,
  thumbnailPath: `/image/test/${name}.svg`,
});

const noPages = { linkSelf: '', linkTarget: '', linkMarketing: '', thumbnailPath: null };

export const listPersonalityTests = (language: Language): Record<string, PersonalityTestRecord> =>
  Object.fromEntries(
    rows[language].map(([id, name, title, subtitle = null]) => [
      id,
      {
        id,
        name,
        title,
        subtitle,
        ...(language === 'ko' && published.includes(name) ? pagesOf(name) : noPages),
        state: 'activate',
        adminId: 52,
        notificationInAppMessage: null,
        notificationInAppStartAt: null,
        notificationInAppEndAt: null,
        notificationInAppImagePath: null,
        notificationPushMessage: null,
        notificationPushStartAt: null,
        createdAt,
        updatedAt: createdAt,
      },
    ]),
  );
