import { Hono, type Context } from 'hono';
import * as v from 'valibot';
import { applicationPage, identityCheckScript, submittedPage } from '../pages/identityCheck';
import { notFound } from '../refusal';
import type { Services } from '../services';

const submission = v.object({
  result: v.picklist(['passed', 'identity_verification_failed', 'image_comparison_failed']),
});

/** The company that checks identity papers in Japan; the app's server learns the result from it. */
export function identityCheckRoutes({ world }: Services) {
  const routes = new Hono();

  routes.get('/script.js', (c) =>
    c.body(identityCheckScript, 200, { 'content-type': 'text/javascript; charset=utf-8' }),
  );

  routes.post('/applicants', (c) => {
    // The app starts the check in a page that has no origin.
    c.header('access-control-allow-origin', '*');
    const { id } = world.identityApplications.add({});
    return c.json({
      applicant_id: String(id),
      application_url: new URL(`/identity-check/applications/${id}`, c.req.url).href,
    });
  });

  const findApplication = (c: Context) => {
    const application = world.identityApplications.get(Number(c.req.param('id')));
    if (!application) throw notFound();
    return application;
  };
  routes.get('/applications/:id', (c) => {
    findApplication(c);
    return c.html(applicationPage());
  });
  routes.post('/applications/:id', async (c) => {
    const application = findApplication(c);
    application.result = v.parse(submission, await c.req.parseBody()).result;
    return c.html(submittedPage());
  });

  return routes;
}
