import { Hono, type Context } from 'hono';
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { notFound } from '../refusal';
import type { Services } from '../services';
import { companyPage } from '../pages/company';
import { guidePicture } from '../pages/guidePictures';
import {
  cameraPage,
  failedPage,
  onBoardingPage,
  succeededPage,
  type LivenessFlow,
} from '../pages/liveness';
import { checkoutPage, paymentPage } from '../pages/payment';
import { mbtiSharePage } from '../pages/mbtiShare';
import { drawing, mbtiPicture, testPicture } from '../pages/pictures';
import { subscriptionPage } from '../pages/subscription';
import { testResultPage } from '../pages/testResult';

const fonts: Record<string, string> = {
  'ko.woff2': 'pretendard/dist/web/variable/woff2/PretendardVariable.woff2',
  'ja.woff2': 'pretendard-jp/dist/web/variable/woff2/PretendardJPVariable.woff2',
};

const flows: readonly LivenessFlow[] = ['liveness', 'self-liveness'];

/** The pages that the app shows in its web view. */
export function pageRoutes({ sessions, world }: Services) {
  const routes = new Hono();

  /** Pages come with the user's token; without a valid one they speak Korean. */
  const marketOf = (c: Context) => {
    try {
      const userId = sessions.authorise(`bearer ${c.req.header('access-token') ?? ''}`);
      return world.people.get(userId)?.market ?? 'KR';
    } catch {
      return 'KR';
    }
  };

  for (const flow of flows) {
    routes.get(`/mirvo/${flow}`, (c) => c.html(cameraPage(marketOf(c), flow)));
    routes.get(`/mirvo/${flow}/on-boarding`, (c) => c.html(onBoardingPage(marketOf(c), flow)));
    routes.get(`/mirvo/${flow}/succeed`, (c) => c.html(succeededPage(marketOf(c), flow)));
    routes.get(`/mirvo/${flow}/failed`, (c) =>
      c.html(failedPage(marketOf(c), flow, c.req.query('failReason'))),
    );
  }
  routes.get('/mirvo/qna-test/personality/personality-result', (c) =>
    c.html(testResultPage(marketOf(c), c.req.query())),
  );
  for (const [path, market] of [
    ['/mirvo/share/mbti/:type', 'KR'],
    ['/ja/mirvo/share/mbti/:type', 'JP'],
  ] as const) {
    routes.get(path, (c) => {
      const page = mbtiSharePage(market, c.req.param('type'));
      if (!page) throw notFound();
      return c.html(page);
    });
  }
  for (const [path, draw] of [
    ['/image/mbti/result/:name', mbtiPicture],
    ['/image/test/:name', testPicture],
    ['/image/guide/:name', guidePicture],
    ['/image/drawing/:name', drawing],
  ] as const) {
    routes.get(path, (c) => {
      const [name = ''] = c.req.param('name').split('.');
      const picture = draw(name);
      if (!picture) throw notFound();
      return c.body(picture, 200, {
        'content-type': 'image/svg+xml',
        'cache-control': 'public, max-age=86400',
        'cross-origin-resource-policy': 'cross-origin',
      });
    });
  }
  routes.get('/font/:name', async (c) => {
    const path = fonts[c.req.param('name')];
    if (path === undefined) throw notFound();
    const bytes = new Uint8Array(await readFile(resolve(__dirname, '../../node_modules', path)));
    return c.body(bytes, 200, {
      'content-type': 'font/woff2',
      'cache-control': 'public, max-age=86400',
    });
  });
  routes.get('/', (c) => c.html(paymentPage()));
  routes.get('/checkout', (c) => c.html(checkoutPage(Number(c.req.query('item')))));

  /** The platform's store has such a page for each subscription, and tells the server what is changed there. */
  const findSubscription = (c: Context) => {
    const token = c.req.query('token');
    const owner = world.people.find((each) => each.subscription?.transactionToken === token);
    if (!owner?.subscription) throw notFound();
    return owner.subscription;
  };
  routes.get('/platform-store/subscription', (c) => c.html(subscriptionPage(findSubscription(c))));
  routes.post('/platform-store/subscription', (c) => {
    const subscription = findSubscription(c);
    subscription.autoRenew = !subscription.autoRenew;
    return c.html(subscriptionPage(subscription));
  });

  routes.get('*', async (c, next) => {
    const page = companyPage(c.req.path);
    return page ? c.html(page) : next();
  });

  return routes;
}
