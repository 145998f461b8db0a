/** Brings a clone to the point where the tools that need installed packages can run. */
import { setUp } from './lib/setUp.mjs';

await setUp().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
