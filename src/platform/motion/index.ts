import { createAnimate } from './createAnimate';

export { Turning } from './Turning';

/** Moves an opacity or a transform; phones do it beside the script, which may be busy. */
export const animate = createAnimate(true);
