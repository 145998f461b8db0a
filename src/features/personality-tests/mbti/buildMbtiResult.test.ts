import type { PersonalityTestDetail } from '@/core/api/records/resource';
import { qnaTestResultMetadata } from '@/core/profile/resource/qnaTestResultMetadata';

import { buildMbtiResult, chemistryListStyles, mbtiOrder } from './buildMbtiResult';

const build = (detail: Partial<PersonalityTestDetail>, mbti = 'enfj') =>
  buildMbtiResult(
    {
      personalityTestDetail: {
        7: { name: 'mbti_enfj', title: 'T', subtitle: '', ...detail } as PersonalityTestDetail,
      },
    },
    mbti,
  );

test.each(['ko', 'ja'] as const)('every type has a full page of its own (%s)', (language) => {
  const heads = mbtiOrder.map((type) => {
    const result = buildMbtiResult(qnaTestResultMetadata[language], type);
    expect(result?.features).toHaveLength(3);
    expect(result?.descriptions).toHaveLength(2);
    expect(result?.mbtiItems.map(({ matchCode }) => matchCode).sort()).toEqual(mbtiOrder);
    expect(result?.mbtiItems.find(({ matchCode }) => matchCode === type)?.backgroundColor).toBe(
      chemistryListStyles.soso.backgroundColor,
    );
    return result?.descriptionTitle;
  });
  expect(new Set(heads).size).toBe(16);
});

test('lists the types by grade, each grade in one order', () => {
  const { good, bad } = chemistryListStyles;
  const items = build({ good: ' ISFP,INFP,INFP', bad: 'ESTJ, nobody' })?.mbtiItems;
  expect(items).toEqual([
    { matchCode: 'infp', title: 'INFP', backgroundColor: good.backgroundColor },
    { matchCode: 'isfp', title: 'ISFP', backgroundColor: good.backgroundColor },
    { matchCode: 'estj', title: 'ESTJ', backgroundColor: bad.backgroundColor },
  ]);
});

test.each([
  [{ description: 'one' }, 'one', []],
  [{}, '', []],
  [{ description: 'one\n\n \n\n\ntwo' }, 'one', ['\ntwo']],
])('takes %j apart', (detail, descriptionTitle, descriptions) => {
  expect(build(detail)).toMatchObject({ descriptionTitle, descriptions });
});

test('keeps the words of the subtitle', () => {
  expect(build({ subtitle: 'a b , ,c' })?.features).toEqual(['a b', 'c']);
});

test.each(['ENFJ', 'enfp', ''])('knows nothing of "%s"', (type) => {
  expect(build({}, type)).toBeUndefined();
});
