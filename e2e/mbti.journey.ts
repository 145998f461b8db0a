import { until } from './support/expect';
import { journey } from './support/journey';
import { answerAll } from './support/mbtiTest';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, personOf } from './support/user';

/** The card at the top of the page names the type's animal. */
async function expectAtTop({ page }: RunningApp, animal: string) {
  const title = page.getByRole('heading', { name: animal });
  await title.waitFor();
  await until('the page shows its top', async () => ((await title.boundingBox())?.y ?? -1) > 0);
}

for (const market of ['KR', 'JP'] as const) {
  journey(`takes the MBTI test, and takes it again (${market})`, async ({ startApp }) => {
    const account = findAccount({ market, gender: 'F', userState: 'active' });
    const app = await startApp({ account, path: '/my-page/mbti-test/again' });
    const text = textsOf(market);
    const storedType = () => personOf(app, account).property.mbti;

    await answerAll(app, 0);
    await expectAtTop(app, text('친화력 만렙 푸들'));
    if (storedType() !== 'esfj') throw new Error(`The profile holds ${storedType()}`);

    await app.page.getByRole('button', { name: text('테스트 다시하기') }).click();
    await answerAll(app, 1);
    await expectAtTop(app, text('상상력 부자 레서 판다'));
    if (storedType() !== 'intp') throw new Error(`The profile holds ${storedType()}`);
  });
}

journey('a test result that the server refuses is kept until it is saved', async ({ startApp }) => {
  const account = findAccount({ userState: 'active' });
  const app = await startApp({
    account,
    path: '/my-page/mbti',
    prepare: (backend) => {
      personOf({ backend }, account).property.mbti = 'enfp';
      backend.controls.faults = [
        { method: 'PUT', path: '/api/mirvo/user/v1/profile', status: 500 },
      ];
    },
  });
  await app.page.getByRole('button', { name: '테스트 다시하기' }).click();
  await answerAll(app, 0);
  await app.page.getByText('테스트 결과를 저장하지 못했어요').waitFor();
  app.backend.controls.faults = [];
  await app.page.getByRole('button', { name: '다시 시도' }).click();
  await expectAtTop(app, '친화력 만렙 푸들');
});

journey('who has no MBTI type yet gets to the test', async ({ startApp }) => {
  const account = findAccount({ userState: 'active' });
  const app = await startApp({
    account,
    path: '/personality-test-list',
    prepare: (backend) => {
      const { property } = personOf({ backend }, account);
      delete property.mbti;
      delete property.mbtiDetail;
    },
  });
  await app.page.getByRole('button', { name: /^MBTI 문답/ }).click();
  await answerAll(app, 0);
  await expectAtTop(app, '친화력 만렙 푸들');
});
