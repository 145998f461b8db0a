import { drawPlace, PLACES } from './backgrounds';
import { drawClothes, drawNeck } from './clothes';
import { drawFace, type Expression } from './face';
import { drawHair } from './hair';
import { createPerson, type Country, type Gender } from './person';
import { createRandom, hashText, type Random } from './random';
import { drawScene, SCENES } from './scenes';
import { group } from './shapes';

type PortraitRequest = {
  seed: number | string;
  gender: Gender;
  country: Country;
  /** 0 is the first photo; higher numbers are further photos of the same person. */
  variant?: number;
};

const WIDTH = 900;
const HEIGHT = 1200;
/** Every fourth photo of a person shows something they like instead of themselves. */
const PHOTOS_PER_ROUND = 4;
const SCENE_PHOTO = 3;
const DISTANT_PHOTO = 2;

function drawFigure(request: PortraitRequest, isDistant: boolean, random: Random): string {
  const { seed, gender, country } = request;
  const person = createPerson(seed, gender, country);
  const hair = drawHair(person);
  const expression = random.pick<Expression>(['smile', 'smile', 'laugh', 'calm', 'beam']);
  const turn = random.between(-9, 9);
  const tilt = random.between(-5, 5);
  const head = (layer: string) => group(`rotate(${tilt.toFixed(1)} 0 170)`, layer);
  const size = isDistant ? random.between(0.98, 1.12) : random.between(1.36, 1.66);
  // The eyes stay in the upper half, clear of the texts that cards lay over the lower part.
  const top = isDistant ? 560 : size * 320;
  const left = isDistant ? random.between(330, 570) : random.between(415, 485);
  return group(
    `translate(${left.toFixed(0)} ${top.toFixed(0)}) scale(${size.toFixed(2)})`,
    head(hair.back) +
      drawNeck(gender, person.skin) +
      drawClothes(gender, person.skin, random) +
      head(drawFace(person, { expression, turn }) + hair.front + hair.over),
  );
}

const asPhoto = (picture: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${picture}</svg>`;

/** Draws a photo of one of the things that people like; nothing for another name. */
export function drawThing(name: string): string | undefined {
  const scene = SCENES.find((each) => each === name);
  return scene && asPhoto(drawScene(scene, createRandom(name), 'KR'));
}

/** Draws a profile photo as an SVG document; the same request always gives the same picture. */
export function drawPortrait(request: PortraitRequest): string {
  const { seed, gender, country, variant = 0 } = request;
  const order = typeof seed === 'number' ? Math.abs(Math.trunc(seed)) : hashText(seed);
  const random = createRandom(`${seed}/${gender}/${country}/${variant}`);
  const photo = variant % PHOTOS_PER_ROUND;
  const place = PLACES[(order * 3 + Math.floor(order / 10) + variant * 7) % PLACES.length];
  const scene = SCENES[(order + Math.floor(variant / PHOTOS_PER_ROUND)) % SCENES.length];
  const picture =
    photo === SCENE_PHOTO
      ? drawScene(scene ?? 'coffee', random, country)
      : drawPlace(place ?? 'studio', random, country) +
        drawFigure(request, photo === DISTANT_PHOTO, random);
  return asPhoto(picture);
}
