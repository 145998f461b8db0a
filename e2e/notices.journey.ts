import type { NotificationMessageType } from '../src/core/api/records/notification';
import type { SourceText } from '../src/core/i18n/textKey';
import { until } from './support/expect';
import { journey } from './support/journey';
import { findAccount, leaveAndReturn, mainTabs, personOf } from './support/user';

type Notice = {
  type: NotificationMessageType;
  title?: SourceText;
  answer?: SourceText;
  /** Where the notice, or its answer, leads. */
  path?: string;
};

const notices: Notice[] = [
  { type: 'alert', title: '다음 사유로 경고합니다', answer: '확인' },
  {
    type: 'image_rejection',
    title: '프로필 사진이 승인되지 않았어요',
    answer: '프로필 수정하기',
    path: 'my-page/profile/edit',
  },
  {
    type: 'image_required',
    title: '사진 변경이 반려되었어요',
    answer: '프로필 수정하기',
    path: 'profile/profileImage/edit',
  },
  {
    type: 'completed_mission',
    title: '미션 성공 비스킷을 받았어요',
    answer: '받은 비스킷 확인하러 가기',
    path: 'store/history',
  },
  {
    type: 'identity_verification_failed',
    path: 'identity-verification/failed?type=identity_verification_failed',
  },
  { type: 'identity_verification_success', title: '본인 인증이 완료되었어요', answer: '확인' },
];

journey('each notice of the server shows once', async ({ startApp }) => {
  const account = findAccount({ userState: 'active' });
  const app = await startApp({ account });
  const { page, backend } = app;
  const userId = personOf(app, account).id;
  await mainTabs(app).waitFor();

  for (const { type, title, answer, path } of notices) {
    const { id } = backend.world.messages.add({ userId, type, descriptions: [] });
    await leaveAndReturn(app);
    if (title && answer) {
      const notice = page.getByRole('dialog', { name: title });
      await notice.getByRole('button', { name: answer }).click();
      await notice.waitFor({ state: 'hidden' });
    }
    if (path) {
      await page.waitForURL(`**/${path}`);
      await page.goBack();
    }
    await page.waitForURL('**/main/home');
    await until(`"${type}" is consumed`, () => !backend.world.messages.get(id));
  }
  const consumed = backend.controls.calls.filter(({ path }) => path.includes('/message/'));
  if (consumed.length !== notices.length) throw new Error(`${consumed.length} notices consumed`);
});
