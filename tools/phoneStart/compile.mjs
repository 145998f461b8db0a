import { devNull } from 'node:os';
import { join } from 'node:path';

import { root, run } from '../lib/processes.mjs';

const folders = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };

/** Compiles a bundle as the phones' engine needs it, which fails on what that engine can't read. */
export const compile = (file) =>
  run(join(root, 'node_modules/hermes-compiler/hermesc', folders[process.platform], 'hermesc'), [
    ...['-O0', '-w', '-emit-binary', '-out', devNull],
    file,
  ]);
