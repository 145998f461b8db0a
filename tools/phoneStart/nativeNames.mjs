import { execFileSync } from 'node:child_process';
import { readFileSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

import { root } from '../lib/processes.mjs';

const sources = { android: /\.(kt|java|h|cpp)$/, ios: /\.(swift|mm?|h|cpp)$/ };
const others = /^(node_modules|build|dist|lib|example|androidTest|tests?|__\w+__)$/i;

/** Where native code gives a module or a view its name; "NativeXSpec" has it in the types beside it. */
const definition =
  /"(\w+)"|RCT_EXPORT_MODULE\((?:\w+, ?)?(\w+)|@implementation (?:RCT)?(\w+)|\b(Native\w+?)(?:Cxx)?Spec\b/g;
const specification = /TurboModuleRegistry\s*\.get(?:Enforcing)?(?:<[^(]*>)?\(\s*'(\w+)'/g;

function* filesIn(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true })) {
    const path = join(folder, entry.name);
    if (!entry.isDirectory()) yield path;
    else if (!others.test(entry.name)) yield* filesIn(path);
  }
}

function linkedPackages(platform) {
  const autolinking = join(root, 'node_modules/expo/bin/autolinking');
  const ask = (...args) => {
    const options = { cwd: root, encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] };
    return JSON.parse(execFileSync(process.execPath, [autolinking, ...args, '--json'], options));
  };
  return new Set([
    join(root, 'node_modules/react-native'),
    ...Object.values(ask('react-native-config', '-p', platform).dependencies).map(
      (each) => each.root,
    ),
    ...Object.values(ask('search', '-p', platform)).map((each) => each.path),
  ]);
}

/** What the native code in the app defines under a name. A few more texts of its sources do no harm. */
export function nativeNames(platform) {
  const files = [...linkedPackages(platform)].flatMap((folder) => [...filesIn(folder)]);
  const names = new Set();
  const collect = (file, pattern) => {
    for (const [, ...found] of readFileSync(file, 'utf8').matchAll(pattern))
      names.add(found.find(Boolean));
  };
  for (const file of files) if (sources[platform].test(file)) collect(file, definition);
  for (const file of files) {
    const [name, ending] = basename(file).split('.');
    if (/^[jt]s$/.test(ending) && names.has(name)) collect(file, specification);
  }
  return names;
}
