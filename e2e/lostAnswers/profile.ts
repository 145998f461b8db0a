/*
 * Edits a member's profile one field at a time: job, an interest of his own wording, two photos
 * and, in Korea, the location. An edit starts on the profile page and ends there again, so the
 * next finds its button without navigation. Preparation cuts down the photos and interests so that
 * there is room to add. The counts look at the stored profile, or at the photos that are still
 * waiting to replace it.
 */
import type { SourceText } from '../../src/core/i18n/textKey';
import { until } from '../support/expect';
import { textsOf } from '../support/texts';
import { findAccount, personOf } from '../support/user';
import { chapter } from './chapter';
import type { Write } from './chapter';

const path = '/my-page/profile/edit';
const user = '/api/mirvo/user/v1';

/**
 * One job and one interest for each market, typed into the fields and later looked for on screen
 * and in the world.
 */
const words = {
  KR: { job: '별자리 연구원', own: '별헤는밤' },
  JP: { job: '星の研究員', own: '星をかぞえる' },
};

/** Each editor opens from the overview of the profile, and leads back to it. */
export const profile = chapter({
  name: 'what a member makes of the profile',
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: (account) => ({
    path,
    backend: { reviewSeconds: 0 },
    prepare: (backend) => {
      const me = personOf({ backend }, account);
      // At most two photos stay, which leaves places free for the two that are added.
      me.images = me.images.slice(0, 2);
      me.settings.syncLocation = false;
      me.property.interests = [];
    },
  }),
  writes: async (app, account) => {
    const { page, context, backend } = app;
    const { market } = account;
    const text = textsOf(market);
    const { job, own } = words[market];
    const me = personOf(app, account);
    const press = (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
    const done = () => press(text('완료'));
    // The start page doubles as the sign that an editor is closed, since the address then ends in
    // this path again.
    const isBack = () => until('the editor has closed', () => page.url().endsWith(path));
    // Korean puts a space between field and verb, Japanese does not: 직업 gives 직업 수정 중 오류가 발생했어요.
    const failed = (field: SourceText) =>
      text('{{value}}수정 중 오류가 발생했어요', text(field) + (market === 'KR' ? ' ' : ''));
    // Once a listener is attached, Playwright leaves a native dialog open until it is answered,
    // and the page would stand still.
    page.on('dialog', (question) => void question.accept());

    // Returns the press for one place in the picker, so both photo writes share the steps and
    // differ in the number.
    const addPhoto = (place: string) => async () => {
      await press(text('프로필 사진 수정'));
      await page
        .getByRole('checkbox', { name: text('{{value}}번째 사진', place), exact: true })
        .click();
      await done();
    };
    const photos = {
      failure: text('사진 업로드 중 오류가 발생했어요'),
      pressAgain: done,
      ends: isBack,
      // Changed photos are kept apart from the current ones while they wait, so they are counted
      // first and the current ones only if there are none.
      count: () => (me.changedImages?.images ?? me.images).length,
    };
    // The district expected at the end belongs to these coordinates; change one and the other has
    // to follow.
    const here = { latitude: 35.1587, longitude: 129.1604 };
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation(here);
    // A regular expression matches part of a name, and Playwright then ignores exact, so the
    // button may carry more words.
    const findMe = () => press(new RegExp(text('현재 위치로 바꾸기')));
    const location: Write = {
      call: `PUT ${user}/location`,
      press: async () => {
        await press(new RegExp(`^${text('위치')}, `));
        await findMe();
      },
      failure: text('위치 업데이트에 실패했어요'),
      pressAgain: findMe,
      ends: () => page.getByText('부산광역시 해운대구').last().waitFor(),
      // Compares the latitude alone, which is enough to tell the new place from the old one.
      count: () => (me.location?.latitude === here.latitude ? 1 : 0),
    };

    // The location entry at the end is spread from false in Japan, which adds nothing.
    return {
      'profile.putProfile': {
        call: `PUT ${user}/profile`,
        press: async () => {
          // The button reads as field, comma, value, so the pattern fits whatever job stands there
          // now.
          await press(new RegExp(`^${text('직업')}, `));
          await page.getByPlaceholder(text('직업')).fill(job);
          await done();
        },
        failure: failed('직업'),
        pressAgain: done,
        ends: () => page.getByRole('button', { name: `${text('직업')}, ${job}` }).waitFor(),
        count: () => (me.property.job === job ? 1 : 0),
      },
      'profile.postResource': {
        call: `POST ${user}/resource`,
        press: async () => {
          await press(text('좋아해요#관심사').replace(/#.*/, ''));
          await page.getByPlaceholder(text('검색하거나 직접 추가하기')).fill(own);
          await press(own);
          // The chosen word must show as a button before the editor is closed, or it could be
          // saved without it.
          await page.getByRole('button', { name: own }).first().waitFor();
          await done();
        },
        ends: () => page.getByText(own, { exact: true }).last().waitFor(),
        // Counts the proposed words of the whole world, not just his.
        count: () => backend.world.proposedWords.size,
      },
      'profile.postImage': {
        call: `POST ${user}/profile/${me.profileId}/image`,
        press: addPhoto('1'),
        ...photos,
      },
      'profile.postReviewImage': {
        call: `POST ${user}/review`,
        press: addPhoto('2'),
        ...photos,
      },
      ...(market === 'KR' && { 'profile.putLocation': location }),
    };
  },
});
