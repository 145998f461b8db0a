import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { isValiError } from 'valibot';
import { Refusal, invalidRequest, notFound } from './refusal';
import type { SignedIn } from './http/requests';
import { accountRoutes } from './routes/account';
import { communityRoutes } from './routes/community';
import { chatService } from './chat/service';
import { connectionRoutes } from './routes/connection';
import { identityCheckRoutes } from './routes/identityCheck';
import { matchRoutes } from './routes/match';
import { nearbyRoutes } from './routes/nearby';
import { questionRoutes } from './routes/question';
import { recommendationRoutes } from './routes/recommendation';
import { relationRoutes } from './routes/relation';
import { stationRoutes } from './routes/station';
import { storeRoutes } from './routes/store';
import { tagRoutes } from './routes/tag';
import { authRoutes } from './routes/auth';
import { controlRoutes } from './routes/control';
import { frontRoutes } from './routes/front';
import { notificationRoutes } from './routes/notification';
import { pageRoutes } from './routes/pages';
import { Photos, photoRoutes } from './routes/photos';
import { profileRoutes } from './routes/profile';
import { samplePhotoRoutes } from './routes/samplePhotos';
import { settingRoutes } from './routes/setting';
import { uploadRoutes } from './routes/uploads';
import type { Services } from './services';
import { authorise } from './http/authorise';
import { faults } from './http/faults';

const isLoopback = (origin: string) =>
  /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);

function asRefusal(error: Error): Refusal {
  if (error instanceof Refusal) return error;
  return isValiError(error)
    ? invalidRequest(error.message)
    : new Refusal(500, 'internal_server_error', error.message);
}

export function createApp(
  services: Services,
  hasControls = false,
  chatRoutes = chatService(services).routes,
) {
  const { controls, log } = services;
  const photos = new Photos();
  const uploads = uploadRoutes(services, photos);
  const app = new Hono<SignedIn>();

  app.onError((error, c) => {
    const refusal = asRefusal(error);
    if (refusal.status === 500)
      log(`${c.req.method} ${c.req.path}: ${error.stack ?? error.message}`);
    return c.json(refusal.body, refusal.status);
  });
  app.notFound((c) => c.json(notFound(`${c.req.method} ${c.req.path}`).body, 404));

  // The browser build comes from another port; without a list, every header that it asks for is allowed.
  app.use(cors({ origin: (origin) => (isLoopback(origin) ? origin : null), maxAge: 600 }));

  app.route('/photo', photoRoutes(photos));
  app.route('/photo', samplePhotoRoutes(services.world.now));
  if (hasControls) {
    app.route('/control', controlRoutes(services));
    app.use('/api/*', faults(services));
  }
  app.route('/api', frontRoutes(services));
  app.route('/identity-check', identityCheckRoutes(services));
  app.route('/', pageRoutes(services));
  app.route('/', uploads.storage);

  app.use('/api/mirvo/*', async (_, next) => {
    const { inMaintenance, description } = controls.maintenance;
    if (inMaintenance) throw new Refusal(400, 'maintenance', description);
    await next();
  });
  app.use('/api/mirvo/*', authorise(services));
  app.route('/api/mirvo/auth/v1', authRoutes(services));
  app.route('/api/mirvo/user/v1', settingRoutes(services));
  app.route('/api/mirvo/user/v1', profileRoutes(services, photos));
  app.route('/api/mirvo/notification/v1', notificationRoutes(services));
  app.route('/api/mirvo/store/v1', storeRoutes(services));
  app.route('/api/mirvo', accountRoutes(services));
  app.route('/api/mirvo', questionRoutes(services));
  app.route('/api/mirvo/chat/v1', chatRoutes);
  app.route('/api/mirvo/relation/v1/connection', connectionRoutes(services));
  app.route('/api/mirvo/relation/v1', relationRoutes(services));
  app.route('/api/mirvo/relation', stationRoutes(services));
  app.route('/api/mirvo/match/v1', matchRoutes(services));
  app.route('/api/mirvo/match/v1', nearbyRoutes(services));
  app.route('/api/mirvo/recommendation/v1/irregular/theme', recommendationRoutes(services));
  app.route('/api/mirvo', tagRoutes(services));
  app.route('/api/mirvo', uploads.presigned);
  app.route('/api/mirvo/community/v1', communityRoutes(services));

  return app;
}
