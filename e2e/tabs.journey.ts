import { until } from './support/expect';
import { journey } from './support/journey';
import type { RunningApp } from './support/startApp';
import { textsOf } from './support/texts';
import { findAccount, mainTabs, personOf } from './support/user';

/** Without what a badge adds to them. */
const tabNames = (app: RunningApp) =>
  mainTabs(app)
    .getByRole('tab')
    .evaluateAll((tabs) => tabs.map((tab) => tab.getAttribute('aria-label')?.split(' ')[0]));

/** Which tabs there are, and what a change of tab asks the server. */
const markets = [
  {
    market: 'KR',
    tabs: ['홈', '커뮤니티', '평가', '스테이션', '대화', '마이페이지'],
    refreshes: ['message', 'notification badge', 'tag badge', 'match badge', 'community badge'],
  },
  {
    market: 'JP',
    tabs: ['홈', '평가', '스테이션', '대화', '마이페이지'],
    refreshes: ['message', 'notification badge'],
  },
] as const;

for (const { market, tabs, refreshes } of markets) {
  journey(`tabs show and refresh their badges (${market})`, async ({ startApp }) => {
    const account = findAccount({ market, gender: 'M', userState: 'active' });
    const app = await startApp({ account });
    const text = textsOf(market);
    const tab = (name: (typeof tabs)[number]) =>
      mainTabs(app).getByRole('tab', { name: text(name) });
    await tab('대화').getByText(/^\d+$/).waitFor();
    const shown = await tabNames(app);
    if (shown.join() !== tabs.map((name) => text(name)).join()) throw new Error(shown.join());

    const { world, controls } = app.backend;
    const { calls } = controls;
    const refreshCalls = () => calls.filter(({ path }) => /badge$|message$/.test(path)).length;
    // What the start has asked for is no refresh.
    await app.page.waitForLoadState('networkidle');
    calls.length = 0;
    personOf(app, account).stationSeenAt = world.now();
    await tab('스테이션').click();
    await mainTabs(app)
      .getByRole('tab', { name: text('스테이션'), exact: true })
      .waitFor();
    await until('all badges are asked for', () => refreshCalls() >= refreshes.length);
    // The second press of a tab scrolls up, and asks nothing.
    await tab('스테이션').click();
    await tab('평가').click();
    await until('the next tab asks again', () => refreshCalls() >= 2 * refreshes.length);
    if (refreshCalls() > 2 * refreshes.length) throw new Error(`${refreshCalls()} calls`);
  });
}
