import { createAnimate } from './createAnimate';

export { Turning } from './Turning';

/** Moves an opacity or a transform. */
export const animate = createAnimate(false);
