import { box } from '../../../backend/portraits/shapes';

export const WIDTH = 1125;
export const HEIGHT = 2436;

type Light = {
  /** Where the light comes from: to the right and down are positive. */
  from: readonly [x: number, y: number];
  color: string;
  shadow: string;
  strength?: number;
};

/** Gives everything drawn through `url(#form)` a bright edge towards the light and a dark one away from it. */
export function form({ from: [x, y], color, shadow, strength = 0.6 }: Light): string {
  const edge = (name: string, reach: number, blur: number, tone: string, opacity: number) =>
    `<feOffset in="SourceAlpha" dx="${-x * reach}" dy="${-y * reach}" result="${name}Moved"/>` +
    `<feGaussianBlur in="${name}Moved" stdDeviation="${blur}" result="${name}Soft"/>` +
    `<feComposite in="SourceAlpha" in2="${name}Soft" operator="out" result="${name}Edge"/>` +
    `<feFlood flood-color="${tone}" flood-opacity="${opacity}"/>` +
    `<feComposite in2="${name}Edge" operator="in" result="${name}"/>`;
  return (
    `<filter id="form" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">` +
    edge('shade', -26, 5, shadow, 0.2) +
    edge('rim', 7, 1.6, color, strength) +
    `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="rim"/></feMerge></filter>`
  );
}

let gradients = 0;

/** A soft round light. */
export function glow(x: number, y: number, r: number, color: string, opacity = 1, squash = 1) {
  gradients += 1;
  const id = `glow${gradients}`;
  return (
    `<radialGradient id="${id}"><stop offset="0" stop-color="${color}" stop-opacity="${opacity}"/><stop offset=".35" stop-color="${color}" stop-opacity="${opacity * 0.45}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient>` +
    `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * squash}" fill="url(#${id})"/>`
  );
}

type Stop = readonly [offset: number, color: string, opacity?: number];

/** A band of colours from top to bottom. */
export function fade(stops: readonly Stop[], y = 0, height = HEIGHT, blend = 'normal') {
  gradients += 1;
  const id = `fade${gradients}`;
  const marks = stops
    .map(
      ([offset, color, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
    )
    .join('');
  return (
    `<linearGradient id="${id}" x1="0" y1="0" x2="0" y2="1">${marks}</linearGradient>` +
    `<g style="mix-blend-mode:${blend}">${box(0, y, WIDTH, height, `url(#${id})`)}</g>`
  );
}
