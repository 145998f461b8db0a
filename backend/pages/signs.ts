/** Line drawings on a grid of 24, in the brand colour. */
const lines = {
  sprout: 'M12 21v-9M12 12c0-4 3-6 8-6 0 5-3 7-8 6ZM12 14c0-3-3-5-7-5 0 4 3 6 7 5Z',
  bolt: 'M13 3 5 14h6l-1 7 8-11h-6l1-7Z',
  pin: 'M12 21s7-6.2 7-11a7 7 0 0 0-14 0c0 4.8 7 11 7 11ZM12 12.5a2.5 2.5 0 1 0 0-5 2.5 2.5 0 0 0 0 5Z',
  heart: 'M12 20s-8-4.7-8-10.5A4.5 4.5 0 0 1 12 7a4.5 4.5 0 0 1 8 2.5C20 15.3 12 20 12 20Z',
  spark: 'M12 3l2.2 6.8L21 12l-6.8 2.2L12 21l-2.2-6.8L3 12l6.8-2.2L12 3Z',
  smile: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM8.5 10v.5M15.5 10v.5M8 14.5c2.2 2.3 5.8 2.3 8 0',
  sorry: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM8.5 10v.5M15.5 10v.5M8.5 16c2-1.8 5-1.8 7 0',
  check: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM8 12.3l2.8 2.7L16 9.5',
  biscuit: 'M12 21a9 9 0 1 0 0-18 9 9 0 0 0 0 18ZM9 9v.5M14.5 8v.5M15 14v.5M10 15v.5M12 11.8v.5',
};

export type Sign = keyof typeof lines;

export const isSign = (name: string): name is Sign => name in lines;

export const drawSign = (sign: Sign) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#773beb" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round" aria-hidden="true"><path d="${lines[sign]}"/></svg>`;
