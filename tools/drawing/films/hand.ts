import { shape, stroke } from '../../../src/ui/illustrations/parts';

type HandColors = { skin: string; crease: string; sleeve: string; cuff: string };

/** An open right hand, palm to the viewer: about 110 wide, the middle of the palm at 0 0. */
export const openHand = ({ skin, crease, sleeve, cuff }: HandColors) =>
  shape('M-30 66H30L36 190H-36Z', sleeve) +
  stroke('M30 22Q50 8 58-16', skin, 20) +
  stroke('M-27-20-35-70M-9-24-12-88M9-24 12-86M26-20 34-68', skin, 18) +
  shape('M-36-26H35C41-4 40 24 30 44L26 74H-26L-31 44C-41 22-42-4-36-26Z', skin) +
  stroke('M-18-26V-36M0-28V-40M18-26V-36', crease, 2.6) +
  stroke('M-30 4Q-8 4 4-14M32 16Q6 20 6 46', crease, 3) +
  stroke('M-30 76H30', cuff, 20);

export const hers: HandColors = {
  skin: '#FFD9BF',
  crease: '#E9A98C',
  sleeve: '#773BEB',
  cuff: '#9471F5',
};
export const his: HandColors = {
  skin: '#F2BE98',
  crease: '#D3946B',
  sleeve: '#FF689D',
  cuff: '#FF9BBF',
};

/** A hand with its first finger stretched out upwards, its tip near -24 -90. */
export const pointingHand = ({ skin, crease, sleeve, cuff }: HandColors) =>
  shape('M-26 72H32L36 128H-30Z', sleeve) +
  stroke('M-32 32Q-56 18-62-6', skin, 19) +
  stroke('M-24-14V-80', skin, 20) +
  shape('M-34-20H44C48 2 46 26 38 46L30 78H-24L-34 46C-40 24-40 0-34-20Z', skin) +
  stroke('M-3-16V2M16-13V3M35-8V4', skin, 19) +
  stroke('M-13-18V4M6.5-22V6M25.5-17V6', crease, 2.6) +
  stroke('M-10 8Q-2 14 5 9M9 10Q17 15 24 10', crease, 2.6) +
  stroke('M-24 80H30', cuff, 18);
