/** Compares the texts that the app and its gallery look up with the tables that hold them. */
import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

import { keysIn, textFaults } from './texts/faults';
import type { TextTables } from './texts/faults';

const root = join(__dirname, '..');
const tableFolder = join(root, 'src/core/i18n/ja');

function usedKeys(): Map<string, string> {
  const used = new Map<string, string>();
  const files = ['src', 'gallery']
    .flatMap((folder) =>
      readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' }).map(
        (path) => `${folder}/${path}`,
      ),
    )
    .filter((path) => /(?<!\.test)\.tsx?$/.test(path) && !path.startsWith('src/core/i18n/ja/'));
  for (const file of files) {
    for (const key of keysIn(file, readFileSync(join(root, file), 'utf8'))) used.set(key, file);
  }
  return used;
}

async function readTables(): Promise<TextTables> {
  const areas = readdirSync(tableFolder).filter((name) => name !== 'index.ts');
  const tables: TextTables = {};
  for (const name of areas) {
    const area = (await import(join(tableFolder, name))) as TextTables;
    tables[basename(name, '.ts')] = Object.fromEntries(Object.values(area).flatMap(Object.entries));
  }
  return tables;
}

async function main() {
  const used = usedKeys();
  const faults = textFaults(used, await readTables());
  for (const fault of faults) console.log(`A text ${fault}`);
  console.log(`${used.size} texts in use, ${faults.length} faults`);
  process.exitCode = faults.length > 0 ? 1 : 0;
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
