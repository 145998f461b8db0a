/** `npm run gallery`: the kit's components in all their states, in the browser. */
import { freePort } from './lib/ports.mjs';
import { endAllOnExit, giveUp, start } from './lib/processes.mjs';
import { setUp } from './lib/setUp.mjs';

endAllOnExit();
await setUp().catch(giveUp);
const port = await freePort(Number(process.env.GALLERY_PORT || 8082));
console.log(`The gallery: http://localhost:${port}`);
start('expo', ['start', '--web', '--port', String(port)], {
  stdio: ['ignore', 'inherit', 'inherit'],
  env: { APP_ENTRY: 'gallery', CI: undefined },
}).once('exit', (code) => process.exit(code ?? 1));
