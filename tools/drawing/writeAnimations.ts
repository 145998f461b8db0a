/** Writes the app's small animations: `npx tsx tools/drawing/writeAnimations.ts`. */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { hers, pointingHand } from './films/hand';
import { highFive } from './films/highFive';
import {
  dotLoading,
  fingerSwipe,
  HAND_PICTURE,
  handPicture,
  pinLoading,
  waveLoading,
} from './films/nearby';
import { addFriend, congrats, highFiveMark, ratingUp, spark, starMark } from './films/relations';
import { openStudio } from './studio';

const ANIMATIONS = join(__dirname, '../../src/assets/animations');

async function write() {
  const studio = await openStudio();
  const { width, height } = HAND_PICTURE;
  const hand = await studio
    .paint({ grid: [width, height], pixels: width, content: handPicture(pointingHand(hers)) })
    .finally(() => studio.close());
  const films = {
    'dot-loading': dotLoading(),
    'pin-loading': pinLoading(),
    'wave-loading': waveLoading(),
    'finger-swipe': fingerSwipe(hand),
    'high-five': highFive(),
    'relation-add-friend': addFriend(),
    'relation-congrats': congrats(),
    'relation-high-five': highFiveMark(),
    'relation-rating-up': ratingUp(),
    'relation-spark': spark(),
    'relation-star': starMark(),
  };
  for (const [name, film] of Object.entries(films)) {
    const text = `${JSON.stringify(film)}\n`;
    writeFileSync(join(ANIMATIONS, `${name}.json`), text);
    console.log(`${name} ${Math.round(text.length / 1024)} KB`);
  }
}

write().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
