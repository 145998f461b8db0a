/**
 * Writes the scene pictures of the app and of the local server: `npx tsx tools/drawing/renderPictures.ts [part of a name]`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { pictures } from './pictures';
import { openStudio } from './studio';

const root = join(__dirname, '../..');

async function render(wanted = '') {
  const studio = await openStudio();
  try {
    const chosen = pictures.filter(({ file }) => file.includes(wanted));
    for (const { file, folder = 'src/assets/png', draw, ...sheet } of chosen) {
      const data = await studio.paint({ ...sheet, content: draw() });
      mkdirSync(join(root, folder), { recursive: true });
      writeFileSync(join(root, folder, file), data);
      console.log(`${file} ${Math.round(data.length / 1024)} KB`);
    }
  } finally {
    await studio.close();
  }
}

render(process.argv[2]).catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
