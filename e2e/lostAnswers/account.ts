/*
 * Holds two chapters, one for the settings, blocked numbers and nickname of an active member, one
 * for a member who takes back the deletion of the account. The entries of a chapter run in the
 * order written, on one page. Their counts read the person in the backend's world, while their
 * ends read the screen.
 */
import { until } from '../support/expect';
import { logIn } from '../support/login';
import { textsOf } from '../support/texts';
import { findAccount, mainTabs, personOf } from '../support/user';
import { chapter, seesThatItIsDone } from './chapter';

export const account = chapter({
  name: 'what belongs to the account',
  who: (market) => findAccount({ market, gender: 'M', userState: 'active' }),
  start: () => ({ path: '/setting' }),
  writes: async (app, user) => {
    const { page, url, backend } = app;
    const text = textsOf(user.market);
    const me = personOf(app, user);
    const button = (name: string | RegExp) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
    const confirm = (name: string) =>
      page.getByRole('dialog').getByRole('button', { name }).click();
    const nickname = user.market === 'KR' ? '새벽별' : 'あけぼし';
    const choice = page.getByRole('switch', { name: text('대화 메시지'), exact: true });
    // Once a listener is there, a native dialog holds up the page until it is answered.
    page.on('dialog', (question) => void question.accept());
    const { freeUses, now } = backend.world;
    // The change of nickname is entered as already used at this moment, and the one below is
    // expected to cost 12.
    freeUses.add({ userId: me.id, action: 'change_nickname', at: now() });
    // Its path begins like that of the settings.
    await until('the push token has been sent', () =>
      backend.controls.calls.some(({ path }) => path.endsWith('notification-token')),
    );

    return {
      'setting.putSetting': {
        call: 'PUT /api/mirvo/user/v1/setting',
        press: () => choice.click(),
        pressAgain: seesThatItIsDone,
        ends: () => until('it is off', async () => !(await choice.isChecked())),
        // Being off counts as one, so the switch has to be on at the start: 0 before, 1 after.
        count: () => (me.settings.newMessageConnection ? 0 : 1),
      },
      'block.postBlockFriend': {
        call: 'POST /api/mirvo/user/v1/block/friend',
        press: async () => {
          await page.goto(`${url}/blocking-friend`);
          await button(text('차단하기')).click();
          await confirm(text('차단하기'));
        },
        failure: text('지인 차단 이용이 불가능합니다'),
        // The dialog is still open after the failure, so confirming is enough.
        pressAgain: () => confirm(text('차단하기')),
        ends: () => button(text('업데이트')).waitFor(),
        // Counts the whole list as one thing. Three numbers give 1, while a list sent twice and
        // stored as six would give 0 and fail.
        count: () => (me.blockedPhones.length === 3 ? 1 : 0),
      },
      'profile.putNickname': {
        call: 'PUT /api/mirvo/user/v1/profile',
        press: async () => {
          await page.goto(`${url}/my-page/profile/edit`);
          // The button's name goes on with the present nickname, so just its beginning is matched.
          // For a pattern, exact has no effect.
          await button(new RegExp(`^${text('닉네임')}, `)).click();
          await page.getByPlaceholder(text('새 닉네임')).fill(nickname);
          await button(text('닉네임 변경')).click();
          await confirm(text('닉네임 변경'));
        },
        // Without pressAgain only the first answer is lost, and the app has to repeat the request
        // by itself without paying twice.
        ends: () => button(`${text('닉네임')}, ${nickname}`).waitFor(),
        count: () => (me.nickname === nickname ? 1 : 0),
        price: 12,
      },
    };
  },
});

export const returning = chapter({
  name: 'who takes back the deletion',
  who: (market) => findAccount({ market, userState: 'delete_pending' }),
  start: ({ market }) => ({ account: undefined, market }),
  writes: async (app, user) => {
    const text = textsOf(user.market);
    const takeBack = () => app.page.getByRole('button', { name: text('삭제 취소하기') }).click();
    // Logs in before any answer is lost. The gateway, which the login may need, is cut off only
    // later, as the lookup of this write.
    await logIn(app, user);
    return {
      'deleteAccount.postCancelDeleteAccount': {
        call: 'POST /api/mirvo/user/v1/delete/cancel',
        press: takeBack,
        lookUp: 'POST /api/mirvo/auth/v1/gateway',
        failure: text('삭제 취소에 실패했어요. 잠시 후 다시 시도해주세요'),
        pressAgain: takeBack,
        ends: () => mainTabs(app).waitFor(),
        // Looks the person up at each count: 0 while the deletion is pending, 1 once it is taken
        // back.
        count: () => (personOf(app, user).userState === 'delete_pending' ? 0 : 1),
      },
    };
  },
});
