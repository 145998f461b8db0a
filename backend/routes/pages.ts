import { Hono, type Context } from 'hono';
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { notFound } from '../refusal';
import type { Services } from '../services';
import {
  cameraPage,
  failedPage,
  onBoardingPage,
  succeededPage,
  type LivenessFlow,
} from '../pages/liveness';
import { outsidePage } from '../pages/outside';
import { paymentPage } from '../pages/payment';
import { mbtiPicture, testPicture } from '../pages/pictures';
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
    routes.get(`/mirvo/${flow}`, (c) => c.html(cameraPage(flow)));
    routes.get(`/mirvo/${flow}/on-boarding`, (c) => c.html(onBoardingPage(flow)));
    routes.get(`/mirvo/${flow}/succeed`, (c) => c.html(succeededPage(flow)));
    routes.get(`/mirvo/${flow}/failed`, (c) => c.html(failedPage(flow, c.req.query('failReason'))));
  }
  routes.get('/mirvo/qna-test/personality/personality-result', (c) =>
    c.html(
      testResultPage(marketOf(c), c.req.query('category') ?? '', c.req.query('syncType') ?? ''),
    ),
  );
  for (const [path, draw] of [
    ['/image/mbti/result/:name', mbtiPicture],
    ['/image/test/:name', testPicture],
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

  routes.get('*', async (c, next) => {
    const page = outsidePage(c.req.path);
    return page ? c.html(page) : next();
  });

  return routes;
}
