/*
 * Follows a newcomer on the board from the first visit through a tag, a post and its deletion to a
 * new nickname. Each entry starts on the screen where the one before it ends, so their order can't
 * be changed freely. The member gets test results beforehand, because the tags to choose from are
 * derived from them. The post is found again by its title, on the screen as well as in the
 * backend's world.
 */
import { boardCategories, boardTags } from '../../backend/world/board';
import type { Person } from '../../backend/world/people';
import { profileResources } from '../../backend/world/seed/resource';
import { until } from '../support/expect';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import { chapter } from './chapter';

/**
 * The second category. The first is skipped.
 */
const [, spicy] = boardCategories;
const title = '비 오는 날의 산책';
const nickname = '젖은우산';

/** Results of both tests that open the spicy half. */
function takeTests(person: Person) {
  const details = Object.values(profileResources[person.market].personalityTestDetail ?? {});
  // Takes for each tag type the first detail whose name starts with that type and an underscore. A
  // type without one throws here, rather than leaving the member short of a tag later on.
  person.testResults = spicy.allowedTagTypes.flatMap((type) => {
    const detail = details.find(({ name }) => name.startsWith(`${type}_`));
    if (!detail) throw new Error(`Nothing comes out of the test ${type}`);
    const { id, personalityTestId } = detail;
    return { personalityTestId, personalityTestDetailId: id, personalityTestResultId: id };
  });
}

/** From the first visit to the first post, which then goes again. */
export const boardMember = chapter({
  name: 'who joins the board',
  markets: ['KR'],
  who: (market) => findAccount({ market, gender: 'M', isNewcomer: true }),
  start: (account) => ({ prepare: (backend) => takeTests(personOf({ backend }, account)) }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const button = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
    const dialog = page.getByRole('dialog');
    const confirm = (name: string) => dialog.getByRole('button', { name, exact: true }).click();
    // Needs two tags: the first is the one on the button, the second is what the member changes
    // to.
    const [shown, hidden] = boardTags(me, spicy);
    if (!shown || !hidden) throw new Error('There is nothing to choose from');
    // Opens the choice by the old tag. This works for the second press too, since the app hasn't
    // learnt of the change and still shows the old one.
    const chooseTag = async () => {
      await button(shown.tag).click();
      await dialog.getByRole('button', { name: hidden.tag }).click();
    };
    // The menu and the question after it both have a button of this name. Waiting for the question
    // keeps the second click from landing on the menu.
    const deletePost = async () => {
      await button(text('더보기')).click();
      await confirm(text('삭제하기'));
      await dialog.getByText(text('게시글을 삭제하시겠어요?')).waitFor();
      await confirm(text('삭제하기'));
    };
    page.on('dialog', (question) => void question.accept());
    // The app has to be up before the first fault is set, so that the loss hits the visit to the
    // board and not the start.
    await mainTabs(app).waitFor();

    return {
      'community.createUser': {
        call: 'POST /api/mirvo/community/v1/user',
        press: () =>
          mainTabs(app)
            .getByRole('tab', { name: text('커뮤니티') })
            .click(),
        pressAgain: () => button(text('다시 시도')).click(),
        // Clicks the introduction away instead of just waiting for it, because the next entry
        // needs the board behind it.
        ends: () =>
          button(text('순한맛 고민부터 은밀한 매운맛까지,\n모두 익명으로 나눠보세요')).click(),
        count: () => (me.hasCommunityProfile ? 1 : 0),
      },
      'community.updatePersonalityTag': {
        call: 'PATCH /api/mirvo/community/v1/user/personality-tag',
        // Writing a post in this category is the way to the tag. The form stays open for the post
        // of the next entry.
        press: async () => {
          await page.getByRole('tab', { name: text('매운맛') }).click();
          await button(text('글쓰기')).click();
          await page.getByRole('menuitem', { name: text('게시글') }).click();
          await chooseTag();
        },
        pressAgain: chooseTag,
        ends: () => button(hidden.tag).waitFor(),
        count: () => (me.boardTags.spicy === hidden.tag ? 1 : 0),
      },
      'community.createPost': {
        call: 'POST /api/mirvo/community/v1/post',
        lookUp: 'GET /api/mirvo/community/v1/post/me',
        press: async () => {
          await page.getByLabel(text('제목을 입력해 주세요')).fill(title);
          // The label is long, so its beginning is enough to find the field. The text is a single
          // space.
          await page.getByLabel(/^익명 커뮤니티에서 매너를/).fill(' ');
          await button(text('사진 추가')).click();
          await page
            .getByRole('checkbox', { name: text('{{value}}번째 사진', '1'), exact: true })
            .click();
          await button(text('완료')).click();
          // The button is disabled until the photo has been taken in. Waiting here by name tells a
          // slow upload from a failed post.
          await until('the photo has arrived', () => button(text('등록')).isEnabled());
          await button(text('등록')).click();
        },
        failure: text('알 수 없는 오류가 발생했어요'),
        pressAgain: () => button(text('등록')).click(),
        ends: async () => {
          await until('the post is open', () => page.url().includes('/community/detail'));
          // The picture has to be in the page, but needn't be visible. Its path shows that it is
          // the uploaded one.
          await page.locator('img[src*="/photo/upload/"]').first().waitFor({ state: 'attached' });
        },
        // A post without its photo doesn't count, and a second one from the repeated press would
        // make 2 and fail.
        count: () =>
          world.posts.filter((post) => post.title === title && post.images.length === 1).length,
      },
      'community.deletePost': {
        call: 'DELETE /api/mirvo/community/v1/post/',
        press: deletePost,
        pressAgain: deletePost,
        ends: async () => {
          await until('the post is left', () => page.url().includes('/main/community'));
          await page.getByText(title, { exact: true }).waitFor({ state: 'detached' });
        },
        // Counts the absence: 0 while the post stands, 1 when it is gone.
        count: () => (world.posts.find((post) => post.title === title) ? 0 : 1),
      },
      'community.updateNickname': {
        call: 'PATCH /api/mirvo/community/v1/user/nickname',
        lookUp: 'GET /api/mirvo/community/v1/user',
        press: async () => {
          await button(text('내 커뮤니티')).click();
          // The name is read when the button is pressed, and is still the old one then.
          await button(`${me.boardName}, ${text('변경하기')}`).click();
          await dialog.getByPlaceholder(text('닉네임을 입력해주세요')).fill(nickname);
          await confirm(text('변경하기'));
        },
        // The dialog keeps the typed nickname, so only the confirmation is repeated.
        pressAgain: () => confirm(text('변경하기')),
        ends: () => button(`${nickname}, ${text('변경하기')}`).waitFor(),
        count: () => (me.boardName === nickname ? 1 : 0),
      },
    };
  },
});
