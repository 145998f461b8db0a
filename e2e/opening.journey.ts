import { journey } from './support/journey';

const markets = [
  { market: 'KR', name: 'Korea' },
  { market: 'JP', name: 'Japan' },
] as const;

for (const { market, name } of markets) {
  journey(`the app opens in ${name} and draws`, async ({ startApp }) => {
    const { page } = await startApp({ market });
    await page.getByText(/\S/).first().waitFor();
  });
}

journey('the launch picture stands until the splash takes over', async ({ startApp }) => {
  const { page } = await startApp({
    prepare: ({ controls }) => {
      controls.faults = [{ path: '/api/mirvo/geo', delayMs: 2000 }];
    },
  });
  const picture = page.locator('#launch');
  await picture.waitFor({ timeout: 1000 });
  await picture.waitFor({ state: 'detached' });
  await page.getByRole('button', { name: '시작하기' }).waitFor();
});
