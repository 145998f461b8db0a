/*
 * Follows a member who accepts a friend request on the board and then votes, comments, replies,
 * reports, asks for friendship and at last hides the author of a post. Two women are set up
 * beforehand: one sends him the request, the other writes the post and a comment under it. The
 * first entry ends by opening that post, and the entries after it work on that page. Hiding the
 * author comes last because it takes the post away. Counts look at rows in the backend's world
 * that carry his id.
 */
import type { Locator } from 'playwright-core';

import { requestFriend, writeComment, writePost } from '../../backend/world/boardDeeds';
import type { Vote } from '../../backend/world/rows';
import { until } from '../support/expect';
import { meetAnew } from '../support/people';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter } from './chapter';

const title = '터널에서 찍은 사진';
const question = '잘 나왔어요?';
const answer = '멋져요';

/** He answers a friend request, then reads a post until he has had enough of its author. */
export const boardReader = chapter({
  name: 'who reads the board',
  markets: ['KR'],
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: (account) => ({
    path: '/main/community',
    prepare: (backend) => {
      const { me, others } = meetAnew(backend, account, 2);
      const [author, admirer] = others;
      if (!author || !admirer) throw new Error('Too few women');
      // The request has to come from her to him, so that there is something to accept.
      requestFriend(backend.world, admirer, me, { category: 'like' });
      const post = writePost(backend.world, author, {
        categoryId: 1,
        type: 'normal',
        title,
        content: '한번 보세요.',
        images: [],
      });
      // The author comments on her own post. Her comment is what he votes for and replies to, and
      // the menu beside it is where she gets hidden.
      writeComment(backend.world, author, post, question);
    },
  }),
  writes: async (app, account) => {
    const { page, backend } = app;
    const { world } = backend;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    // The world is filled by the time the app has started, so the post can be looked up by its
    // title to get the id for the paths below.
    const post = world.posts.find((each) => each.title === title);
    if (!post) throw new Error('There is nothing to read');
    // Kept as a literal type, so that a method in front of it still fits the type of a call. As a
    // plain string it would no longer be known to begin with a slash.
    const path = `/api/mirvo/community/v1/post/${post.id}` as const;

    const buttons = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true });
    const dialog = page.getByRole('dialog');
    const confirm = (name: string) => dialog.getByRole('button', { name, exact: true }).click();
    const isMine = ({ userId }: { userId: number }) => userId === me.id;
    const myVotes = (targetType: Vote['targetType']) =>
      world.votes.filter((vote) => isMine(vote) && vote.targetType === targetType).length;
    const myComments = (content: string) =>
      world.comments.filter((comment) => isMine(comment) && comment.content.endsWith(content));
    // Locators are looked up at each use, so they can be made before the post is open. The first
    // such button belongs to the post, the next one to the first comment.
    const postVote = buttons(text('추천')).first();
    const commentVote = buttons(text('추천')).nth(1);
    // Gives back a function that waits until the button is marked as pressed, in the form that
    // ends asks for.
    const isVoted = (vote: Locator) => () =>
      vote.and(page.locator('[aria-pressed=true]')).waitFor();
    const send = () => buttons(text('댓글 등록')).click();
    // Typing and sending are apart, since a second try only has to send: the text is still in the
    // field.
    const write = async (content: string) => {
      await page.getByPlaceholder(text('욕 ∙ 성적 표현, SNS 기재 금지')).fill(content);
      await send();
    };
    const askForFriendship = async () => {
      await buttons(text('친구 신청')).first().click();
      // This name is matched as a part, since more follows after the comma.
      await dialog.getByRole('button', { name: `${text('친구 신청')},` }).click();
    };
    const deleteAnswer = async () => {
      // The last menu is that of his own answer, because his reply stands higher up, under her
      // comment.
      await buttons(text('더보기')).last().click();
      await dialog.getByText(text('댓글을 삭제하시겠어요?')).waitFor();
      await confirm(text('삭제하기'));
    };
    const hideAuthor = async () => {
      // Beside her comment: all that she writes goes, and so the post does too.
      await buttons(text('더보기')).nth(1).click();
      // The menu entry contains the word of the button that confirms it. The exact match in
      // confirm keeps the two apart.
      await confirm(text('상대의 글 모두 숨기기'));
      await confirm(text('숨기기'));
    };

    // Goes through the notifications to the card of the woman who sent the request. Nothing is
    // lost yet on this way, so it isn't part of an entry.
    await buttons(text('순한맛 고민부터 은밀한 매운맛까지,\n모두 익명으로 나눠보세요')).click();
    await buttons(text('알림')).click();
    await page.getByRole('tab', { name: text('친구 신청') }).click();
    await buttons(text('프로필 열기')).first().click();
    await confirm(text('프로필 열기'));
    await page.getByText(text('나에게 친구 신청을 보냈어요')).waitFor();

    return {
      'relation.postLikeAccept: from the board': {
        call: 'POST /api/mirvo/relation/v1/like',
        lookUp: 'GET /api/mirvo/user/v1/profile/',
        press: () => buttons(text('수락하기')).click(),
        pressAgain: () => buttons(text('수락하기')).click(),
        ends: async () => {
          // The card has to close by itself. After that he goes back to the board and opens the
          // post, which the entries below need.
          await until('the card closes', () => !page.url().includes('profile-card'));
          await buttons(text('뒤로 가기')).last().click();
          await page.getByText(title, { exact: true }).first().click();
          await page.getByText(question).waitFor();
        },
        // Connections from before are counted too, which does no harm, as only the difference is
        // compared.
        count: () => world.connections.filter(({ userIds }) => userIds.includes(me.id)).length,
      },
      'community.createVote': {
        call: 'POST /api/mirvo/community/v1/post/vote',
        lookUp: `GET ${path}`,
        press: () => postVote.click(),
        pressAgain: () => postVote.click(),
        ends: isVoted(postVote),
        count: () => myVotes('post'),
      },
      'community.createVote: for a comment': {
        call: 'POST /api/mirvo/community/v1/post/vote',
        lookUp: `GET ${path}/comment`,
        press: () => commentVote.click(),
        // The list is loaded anew after a failure, and may tell of the vote at any moment. A press that comes
        // after that would take it back.
        pressAgain: () =>
          commentVote.evaluate((button: HTMLElement) => {
            // Check and click run in one go inside the page, so the button can't change between
            // them.
            if (button.getAttribute('aria-pressed') !== 'true') button.click();
          }),
        ends: isVoted(commentVote),
        count: () => myVotes('comment'),
      },
      'community.createComment': {
        call: `POST ${path}/comment`,
        lookUp: 'GET /api/mirvo/community/v1/comment/me',
        press: () => write(answer),
        failure: text('알 수 없는 오류가 발생했어요'),
        pressAgain: send,
        ends: () => page.getByText(answer, { exact: true }).waitFor(),
        count: () => myComments(answer).length,
      },
      'community.createComment: a reply': {
        call: `POST ${path}/comment`,
        lookUp: 'GET /api/mirvo/community/v1/comment/me',
        // The first reply button belongs to her comment. It has to be pressed before typing, or
        // the text would become a comment of its own.
        press: async () => {
          await buttons(text('답글 달기')).first().click();
          await write('네');
        },
        failure: text('알 수 없는 오류가 발생했어요'),
        pressAgain: send,
        ends: () => page.getByText(/^@.+ 네$/).waitFor(),
        // Comments that merely end the same way are left out: a reply has a parent.
        count: () => myComments('네').filter(({ parentId }) => parentId !== undefined).length,
      },
      'community.deleteComment': {
        call: `DELETE ${path}/comment`,
        press: deleteAnswer,
        pressAgain: deleteAnswer,
        ends: () => page.getByText(answer, { exact: true }).waitFor({ state: 'detached' }),
        // A deleted comment stays among the rows and is marked, so the marked ones are counted: 0
        // before, 1 after.
        count: () => myComments(answer).filter(({ isDeleted }) => isDeleted).length,
      },
      'community.createReport': {
        call: 'POST /api/mirvo/community/v1/report',
        // The first menu is that of the post. The same label stands in the menu and on the button
        // that sends the report, with the reason chosen in between.
        press: async () => {
          await buttons(text('더보기')).first().click();
          await confirm(text('신고하기'));
          await dialog.getByRole('radio', { name: text('도배') }).click();
          await confirm(text('신고하기'));
        },
        pressAgain: () => confirm(text('신고하기')),
        ends: () => page.getByText(text('신고가 접수되었어요')).waitFor(),
        // The key is made of member, kind and post, so a repeated report falls on the same entry
        // and the count can't pass 1.
        count: () => (world.boardReports.has(`${me.id}/post/${post.id}`) ? 1 : 0),
      },
      'relation.postLikeSend: from the board': {
        call: 'POST /api/mirvo/relation/v1/like',
        lookUp: 'GET /api/mirvo/community/v1/like/sent',
        press: askForFriendship,
        pressAgain: askForFriendship,
        ends: () => page.getByText(text('친구 신청이 완료 되었어요')).waitFor(),
        // Counts the requests he has sent. The one he received carries her id and stays out.
        count: () => world.likes.filter(isMine).length,
        price: 4,
      },
      'community.blockProfile': {
        call: 'POST /api/mirvo/community/v1/block',
        press: hideAuthor,
        pressAgain: hideAuthor,
        // Both have to hold: the app leaves the post, and the list no longer shows its title.
        ends: async () => {
          await until('the post is left', () => page.url().includes('/main/community'));
          await page.getByText(title, { exact: true }).waitFor({ state: 'detached' });
        },
        count: () => world.hidings.filter(isMine).length,
      },
    };
  },
});
