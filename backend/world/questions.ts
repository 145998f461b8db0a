import type { Market } from '../../src/core/api/records/common';
import type { PromptAnswer, ShortFormAnswer, SyncResult } from '../../src/core/api/records/person';
import type { QuestionRecord, QuestionType } from '../../src/core/api/records/question';
import type { Person } from './people';
import type { Answer } from './rows';
import { profileResources } from './seed/resource';
import { prompts, syncQuestions, testCategories, traits } from './seed/questions';
import type { World } from './world';

export type Question = Omit<QuestionRecord, 'userAnswer' | 'answerId'>;

/** An either-or question of the rating deck; its answers stand on profiles as short traits. */
export const traitGroup = 'trait';

function buildQuestions(market: Market): Question[] {
  let id = market === 'KR' ? 1000 : 2000;
  const question = (
    questionType: QuestionType,
    category: { type: string; name: Record<Market, string> },
    priority: number,
    words: string,
    answer: readonly string[] = [],
    questionGroup: string = category.type,
  ): Question => ({
    id: ++id,
    questionType,
    questionGroup,
    categoryType: category.type,
    category: category.name[market],
    question: words,
    answer: [...answer],
    priority,
  });
  const hot = { type: 'hot', name: { KR: '이것저것', JP: 'いろいろ' } };
  return [
    ...prompts.flatMap((category) =>
      category.items.map((item, index) => question('prompt', category, index + 1, item[market])),
    ),
    ...syncQuestions.flatMap((category) =>
      category.items.map((item, index) =>
        question('sync', category, index + 1, item.question[market], item.options[market]),
      ),
    ),
    ...testCategories
      .filter(({ markets }) => markets.includes(market))
      .map((category) => question('personality_test', category, 1, category.name[market])),
    ...traits.map((item, index) =>
      question('prompt', hot, index + 1, item.question[market], item.options[market], traitGroup),
    ),
  ];
}

export const questions: Record<Market, readonly Question[]> = {
  KR: buildQuestions('KR'),
  JP: buildQuestions('JP'),
};

const byId = new Map([...questions.KR, ...questions.JP].map((question) => [question.id, question]));
export const questionById = (id: number) => byId.get(id);

interface Answered extends Answer {
  question: Question;
}

export function answersOf(world: World, person: Person): Answered[] {
  return (world.answersByUser.get(person.id) ?? []).flatMap((answer) => {
    const question = questionById(answer.questionId);
    return question ? { ...answer, question } : [];
  });
}

/** Keeps one answer for each question; a new one takes the place of the old one. */
export function saveAnswer(world: World, person: Person, questionId: number, text: string): Answer {
  const answers = world.answersByUser.get(person.id) ?? [];
  const earlier = answers.find((answer) => answer.questionId === questionId);
  if (earlier) {
    earlier.answer = text;
    return earlier;
  }
  const answer = { id: world.nextAnswerId++, userId: person.id, questionId, answer: text };
  world.answersByUser.set(person.id, [...answers, answer]);
  return answer;
}

const isTrait = ({ question }: Answered) => question.questionGroup === traitGroup;

export const promptAnswersOf = (world: World, person: Person): PromptAnswer[] =>
  answersOf(world, person)
    .filter((answer) => answer.question.questionType === 'prompt' && !isTrait(answer))
    .map(({ id, answer, question }) => ({
      answerId: id,
      questionId: question.id,
      questionType: question.questionType,
      question: question.question,
      answer,
      priority: question.priority,
    }));

export const traitsOf = (world: World, person: Person): ShortFormAnswer[] =>
  answersOf(world, person)
    .filter(isTrait)
    .map(({ answer }) => ({ answer }));

/** The other person's traits, told apart by whether the viewer has answered the same. */
export function compareTraits(world: World, viewer: Person, other: Person) {
  const mine = new Map(
    answersOf(world, viewer).map(({ questionId, answer }) => [questionId, answer]),
  );
  const theirs = answersOf(world, other).filter(isTrait);
  const isSame = ({ questionId, answer }: Answered) => mine.get(questionId) === answer;
  return {
    sameAnswers: theirs.filter(isSame).map(({ answer }) => answer),
    differentAnswers: theirs
      .filter((each) => mine.has(each.questionId) && !isSame(each))
      .map(({ answer }) => answer),
  };
}

const resultsOf = (person: Person) => {
  const details = profileResources[person.market].personalityTestDetail ?? {};
  return (person.property.personalityTestTags ?? []).flatMap(
    ({ personalityTestDetailId }) => details[personalityTestDetailId] ?? [],
  );
};

const grade = (share: number): SyncResult['rating'] =>
  share >= 0.6 ? 'good' : share >= 0.3 ? 'soso' : 'bad';

const pairTitle = (category: string, market: Market) => {
  const name = testCategories.find(({ type }) => type === category)?.name[market];
  return name && (market === 'KR' ? `${name} 찰떡 궁합` : `${name}の相性◎`);
};

/** How two people fit, by test category; only tests that both have taken count. */
export function compatibility(
  world: World,
  viewer: Person,
  other: Person,
): Record<string, SyncResult> {
  const results: Record<string, SyncResult> = {};

  const mbti = profileResources[viewer.market].personalityTestDetail;
  const types = viewer.property.mbti && other.property.mbti;
  const mine = Object.values(mbti ?? {}).find(
    ({ name }) => name === `mbti_${viewer.property.mbti}`,
  );
  if (types && mine) {
    const type = types.toUpperCase();
    results.mbti = {
      rating: mine.good?.split(',').includes(type)
        ? 'good'
        : mine.bad?.split(',').includes(type)
          ? 'bad'
          : 'soso',
      titlePair: `${viewer.property.mbti?.toUpperCase()} × ${type}`,
    };
  }

  for (const detail of resultsOf(viewer)) {
    const theirs = resultsOf(other).find(
      ({ personalityTestId }) => personalityTestId === detail.personalityTestId,
    );
    if (theirs === undefined) continue;
    const category = detail.name.slice(0, detail.name.indexOf('_'));
    results[category] =
      detail.bestSyncType === theirs.syncType
        ? { rating: 'good', titlePair: pairTitle(category, viewer.market) }
        : { rating: 'soso' };
  }

  const answers = new Map(
    answersOf(world, viewer).map(({ questionId, answer }) => [questionId, answer]),
  );
  const compared = new Map<string, boolean[]>();
  for (const { question, answer } of answersOf(world, other)) {
    const own = answers.get(question.id);
    if (question.questionType !== 'sync' || own === undefined) continue;
    compared.set(question.categoryType, [
      ...(compared.get(question.categoryType) ?? []),
      own === answer,
    ]);
  }
  for (const [category, same] of compared) {
    results[category] = { rating: grade(same.filter(Boolean).length / same.length) };
  }
  return results;
}
