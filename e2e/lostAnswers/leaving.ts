/*
 * Covers a notice that is confirmed, a push token that the app sends unasked, and the deletion of
 * the account. Set-up lets the first token arrive and then wipes it, so that a later page load has
 * one to deliver. That load lands on the deletion page, where the last write begins, so the order
 * of the entries matters.
 */
import { until } from '../support/expect';
import { textsOf } from '../support/texts';
import { findAccount, leaveAndReturn, mainTabs, personOf } from '../support/user';
import { chapter, seesThatItIsDone } from './chapter';

/** What the app tells by itself, and the last that a user asks for. */
export const leaving = chapter({
  name: 'who reads a notice and deletes the account',
  who: (market) => findAccount({ market, userState: 'active' }),
  writes: async (app, account) => {
    const { page, url, backend } = app;
    const text = textsOf(account.market);
    const me = personOf(app, account);
    const press = (name: string) =>
      page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
    // Wiping the token before it has arrived would be undone by the late arrival, and the count
    // would read 1 before the step began.
    await until('the push token has been sent', () => me.notificationToken !== undefined);
    await mainTabs(app).waitFor();
    delete me.notificationToken;
    const notice = backend.world.messages.add({ userId: me.id, type: 'alert', descriptions: [] });

    return {
      'notification.putMessage': {
        call: 'PUT /api/mirvo/notification/v1/message',
        // The notice was added while the app was already running, so the user leaves and returns
        // before confirming it.
        press: async () => {
          await leaveAndReturn(app);
          await press(text('확인'));
        },
        ends: () => page.getByRole('dialog').waitFor({ state: 'detached' }),
        // A confirmed notice is gone from the table, so a missing row counts as 1.
        count: () => (backend.world.messages.get(notice.id) ? 0 : 1),
      },
      'setting.putNotificationToken': {
        call: 'PUT /api/mirvo/user/v1/setting/notification-token',
        // Nothing is pressed: loading a page starts the app anew, and that makes it send the
        // token.
        press: () => page.goto(`${url}/setting/account/delete`),
        ends: () => page.getByText(text('잠시 쉬어가는 건 어떨까요?')).waitFor(),
        count: () => (me.notificationToken === undefined ? 0 : 1),
      },
      'deleteAccount.postDeleteAccount': {
        call: 'POST /api/mirvo/user/v1/delete',
        press: async () => {
          // The part from # on belongs to the text key and not to the label: 계정 삭제#버튼 becomes 계정
          // 삭제. A text without # stays as it is.
          await press(text('계정 삭제#버튼').replace(/#.*/, ''));
          await press(text('계정 삭제하기'));
        },
        failure: text('계정 삭제에 실패했어요. 잠시 후 다시 시도해주세요'),
        pressAgain: seesThatItIsDone,
        // Who believed the failure would lose the account a week later.
        ends: () => page.getByRole('button', { name: text('삭제 취소하기') }).waitFor(),
        // The account is marked as waiting for deletion and still exists, so the state is
        // compared.
        count: () => (me.userState === 'delete_pending' ? 1 : 0),
      },
    };
  },
});
