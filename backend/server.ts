import { serve } from '@hono/node-server';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Market } from '../src/core/api/records/common';
import { createApp } from './app';
import { chatService } from './chat/service';
import { newControlState } from './http/controlState';
import { Sessions } from './http/sessions';
import type { Services } from './services';
import { createWorld } from './world/createWorld';
import type { World } from './world/world';

export interface BackendOptions {
  /** 0 takes any free port. */
  port?: number;
  smsCode?: string;
  developerCode?: string;
  accessTokenSeconds?: number;
  reviewSeconds?: number;
  /** The market that the geo lookup answers. */
  geoCountry?: Market;
  /** Opens the endpoints below "/control". */
  controls?: boolean;
  now?: () => number;
  log?: (line: string) => void;
}

export interface Backend {
  url: string;
  /** What tests read and change directly, beside the app's own calls. */
  world: World;
  controls: Services['controls'];
  sessions: Sessions;
  close: () => Promise<void>;
}

export function createServices(options: BackendOptions = {}): Services {
  const world = createWorld(options.now);
  return {
    world,
    sessions: new Sessions(world.now, options.accessTokenSeconds ?? 3600),
    controls: newControlState(options.geoCountry),
    smsCode: options.smsCode,
    developerCode: options.developerCode,
    reviewSeconds: options.reviewSeconds ?? 60,
    log: options.log ?? (() => undefined),
  };
}

/** Starts a server with a world of its own; any number can run side by side. */
export async function startBackend(options: BackendOptions = {}): Promise<Backend> {
  const services = createServices(options);
  const chat = chatService(services);
  const app = createApp(services, options.controls, chat.routes);
  const server = await new Promise<ReturnType<typeof serve>>((resolve, reject) => {
    const starting = serve(
      { fetch: app.fetch, hostname: '127.0.0.1', port: options.port ?? 0 },
      () => resolve(starting),
    );
    starting.once('error', reject);
  });
  const { port } = server.address() as AddressInfo;
  const closeSockets = chat.listen(server as Server);
  return {
    url: `http://127.0.0.1:${port}`,
    world: services.world,
    controls: services.controls,
    sessions: services.sessions,
    close: () =>
      new Promise((resolve, reject) => {
        closeSockets();
        server.close((error) => (error ? reject(error) : resolve()));
        if ('closeAllConnections' in server) server.closeAllConnections();
      }),
  };
}
