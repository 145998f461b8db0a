/**
 * Writes the app's scene pictures: `npx tsx tools/drawing/renderPictures.ts [part of a name]`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { pictures } from './pictures';
import { openStudio } from './studio';

const PICTURES = join(__dirname, '../../src/assets/png');

async function render(wanted = '') {
  mkdirSync(PICTURES, { recursive: true });
  const studio = await openStudio();
  try {
    for (const { file, draw, ...sheet } of pictures.filter(({ file }) => file.includes(wanted))) {
      const data = await studio.paint({ ...sheet, content: draw() });
      writeFileSync(join(PICTURES, file), data);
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
