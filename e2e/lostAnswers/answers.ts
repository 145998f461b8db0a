/*
 * Covers a single answer on the profile, its deletion, a whole set of questions, and a personality
 * test whose result goes on the profile. The entries build on each other: the deletion removes the
 * answer just written, and the result is added from the page that the test before it has left
 * open. Counts come from the backend's world, which is emptied of this member's answers and
 * results beforehand.
 */
import { answersOf, questions } from '../../backend/world/questions';
import { until } from '../support/expect';
import { takeLoveTest } from '../support/loveTest';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter, seesThatItIsDone } from './chapter';

const path = '/my-page/profile/edit';
const answer = '/api/mirvo/answer/v1';

/** What the profile answers, what is compared with the answers of others, and a test with a result. */
export const answers = chapter({
  name: 'what a member answers',
  who: (market) => findAccount({ market, gender: 'F', userState: 'active' }),
  start: (account) => ({
    path,
    // Without this, seeded answers would upset the counts below, which take it that the member
    // starts with none.
    prepare: (backend) => {
      const me = personOf({ backend }, account);
      backend.world.answersByUser.set(me.id, []);
      me.testResults = [];
      me.property.personalityTestTags = [];
    },
  }),
  writes: async (app, account) => {
    const { page, url, backend } = app;
    const { market } = account;
    const text = textsOf(market);
    const me = personOf(app, account);
    const press = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
    const count = () => answersOf(backend.world, me).length;
    const prompt = questions[market].find(({ questionType }) => questionType === 'prompt');
    // The button carries question and answer in its name. It shows up once the answer is saved and
    // goes away with the deletion.
    const card = page.getByRole('button', { name: `${prompt?.question}, Jazz` });

    const touch = questions[market].filter(({ categoryType }) => categoryType === 'touch');
    // Picks the first option offered for the question. Which one it is doesn't matter to the
    // count.
    const choose = ({ question, answer: [first] }: (typeof touch)[number]) =>
      page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: first }).click();
    // Compares all answers of the member with the number of touch questions, so the single answer
    // has to be deleted before. With five questions, four stored answers give 0, five give 1 and
    // ten give 0 again.
    const hasAll = () => (count() === touch.length ? 1 : 0);

    // The test runs in a frame of its own, where locators of the page don't reach.
    const result = page.frameLocator('iframe');
    const add = () =>
      result
        .getByRole('button', {
          name: market === 'KR' ? '내 프로필에 추가하기' : 'プロフィールに追加',
        })
        .click();

    return {
      'prompt.postAnswer': {
        call: `POST ${answer}`,
        press: async () => {
          await press(text('추가 질문 선택하기'));
          await press(prompt?.question ?? '');
          await page.getByRole('textbox', { name: prompt?.question }).fill('Jazz');
          await press(text('등록하기'));
        },
        // The text is still in the field after the failure, so it isn't typed again.
        pressAgain: () => press(text('등록하기')),
        ends: () => card.waitFor(),
        count,
      },
      'prompt.deleteAnswer': {
        call: `DELETE ${answer}`,
        press: async () => {
          await press(text('답변 삭제'));
          await press(text('삭제하기'));
        },
        pressAgain: seesThatItIsDone,
        ends: () => card.waitFor({ state: 'detached' }),
        // Turns the count round, since a deletion has to add one: 1 - 1 = 0 before, 1 - 0 = 1
        // after.
        count: () => 1 - count(),
      },
      'prompt.postAnswer: a whole test': {
        call: `POST ${answer}`,
        press: async () => {
          await page.goto(`${url}/prompt/sync-qna?categoryType=touch&hasIntro=true`);
          await press(text('시작하기'));
          // One after another, because the last choice is what sends the answers. No button
          // follows it.
          for (const question of touch) await choose(question);
        },
        failure: text('성향 문답을 저장하는데 실패했어요'),
        // Choosing the last option again sends the whole set again. The earlier choices are kept.
        pressAgain: async () => {
          for (const question of touch.slice(-1)) await choose(question);
        },
        ends: () => page.getByText(text('성향 문답이 완료되었어요')).first().waitFor(),
        count: hasAll,
      },
      'prompt.postQuestionParticipants': {
        call: 'POST /api/mirvo/question/v1/participants',
        press: async () => {
          await page.goto(`${url}/qna-test/personality?categoryType=love`);
          await takeLoveTest(app, market);
        },
        ends: () => result.getByRole('heading').first().waitFor(),
        // Nobody may have taken the test yet, in which case there is no entry and the count starts
        // at 0.
        count: () => backend.world.participants.get('love') ?? 0,
      },
      'profile.postPersonalityTest': {
        call: 'POST /api/mirvo/personality-test/v1',
        press: add,
        pressAgain: add,
        // The address contains "result" for as long as the result is open.
        ends: () => until('the result has closed', () => !page.url().includes('result')),
        count: () => me.property.personalityTestTags?.length ?? 0,
      },
    };
  },
});
