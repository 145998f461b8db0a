/** Brings a clone to the point where the tools that need installed packages can run. */
import { giveUp } from './lib/processes.mjs';
import { setUp } from './lib/setUp.mjs';

await setUp().catch(giveUp);
