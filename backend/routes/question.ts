import { Hono } from 'hono';
import * as v from 'valibot';
import type {
  AnswerIds,
  ParticipantCount,
  QuestionRecord,
  QuestionType,
} from '../../src/core/api/records/question';
import { invalidRequest, notFound } from '../refusal';
import { queryNumber, readBody, readId, readQuery, type SignedIn } from '../http/requests';
import type { Services } from '../services';
import type { Person } from '../world/people';
import {
  answersOf,
  questionById,
  questions,
  saveAnswer,
  traitGroup,
  type Question,
} from '../world/questions';
import { profileResources } from '../world/seed/resource';

const questionTypes: readonly QuestionType[] = ['prompt', 'sync', 'personality_test'];
const questionType = v.picklist(questionTypes);
const longestAnswer = 200;
const answer = v.object({
  questionId: v.number(),
  questionType,
  answer: v.pipe(v.string(), v.maxLength(longestAnswer)),
});

/** Tests were taken by others before; the count goes on from there. */
const earlierParticipants = 1200;

export function questionRoutes({ world }: Services) {
  const routes = new Hono<SignedIn>();

  const withAnswers = (person: Person, list: readonly Question[]): QuestionRecord[] => {
    const answers = new Map(answersOf(world, person).map((each) => [each.questionId, each]));
    return list.map((question) => {
      const own = answers.get(question.id);
      return own ? { ...question, userAnswer: own.answer, answerId: own.id } : question;
    });
  };

  const checkQuestion = (id: number) => {
    if (questionById(id) === undefined) throw invalidRequest(`unknown question ${id}`);
  };

  routes.get('/question/v1', (c) => {
    const query = readQuery(
      c,
      v.object({ questionType: v.optional(questionType), category: v.optional(v.string()) }),
    );
    const person = c.get('person');
    const list = questions[person.market].filter(
      (question) =>
        question.questionGroup !== traitGroup &&
        (query.questionType === undefined || question.questionType === query.questionType) &&
        (query.category === undefined || question.categoryType === query.category),
    );
    return c.json({ data: withAnswers(person, list) });
  });

  routes.get('/question/v1/random', (c) => {
    const { limit } = readQuery(c, v.object({ limit: v.optional(queryNumber, '1') }));
    const person = c.get('person');
    const answered = new Set(answersOf(world, person).map(({ questionId }) => questionId));
    const traits = questions[person.market].filter(
      ({ questionGroup }) => questionGroup === traitGroup,
    );
    const open = traits.filter(({ id }) => !answered.has(id));
    return c.json({ data: world.random.some(open.length > 0 ? open : traits, limit) });
  });

  routes.get('/question/v1/metadata', (c) =>
    c.json({
      data: {
        personalityTestDetail: profileResources[c.get('person').market].personalityTestDetail,
      },
    }),
  );

  routes.get('/question/v1/participants', (c) => {
    const categories = new Set(
      questions[c.get('person').market]
        .filter((each) => each.questionType !== 'prompt')
        .map((each) => each.categoryType),
    );
    return c.json({
      data: [...categories].map((category, index) => ({
        category,
        count: earlierParticipants + index * 137 + (world.participants.get(category) ?? 0),
      })) satisfies ParticipantCount[],
    });
  });

  routes.post('/question/v1/participants', async (c) => {
    const { category } = await readBody(c, v.object({ questionType, category: v.string() }));
    world.participants.set(category, (world.participants.get(category) ?? 0) + 1);
    return c.json({ data: {} });
  });

  routes.post('/answer/v1', async (c) => {
    const { answers } = await readBody(c, v.object({ answers: v.array(answer) }));
    answers.forEach(({ questionId }) => checkQuestion(questionId));
    const saved = answers.map((each) =>
      saveAnswer(world, c.get('person'), each.questionId, each.answer),
    );
    return c.json({ data: { answerId: saved.map(({ id }) => id) } satisfies AnswerIds });
  });

  routes.post('/answer/v1/rating', async (c) => {
    const body = await readBody(c, answer);
    checkQuestion(body.questionId);
    saveAnswer(world, c.get('person'), body.questionId, body.answer);
    return c.json({ data: {} });
  });

  routes.delete('/answer/v1/:answerId', (c) => {
    const { id } = c.get('person');
    const answerId = readId(c, 'answerId');
    const answers = world.answersByUser.get(id) ?? [];
    if (!answers.some((each) => each.id === answerId)) throw notFound();
    world.answersByUser.set(
      id,
      answers.filter((each) => each.id !== answerId),
    );
    return c.json({ data: {} });
  });

  return routes;
}
