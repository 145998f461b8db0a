const units = ['', 'K', 'M', 'B', 'T'];

/** A large number in short: 12345 becomes "12.3K". What doesn't fit is cut, so nobody reads more than there is. */
export function shortenNumber(value: number, { fixed = 1 } = {}): string {
  let rest = value;
  let unit = 0;
  while (rest > 1000 && unit < units.length - 1) {
    rest /= 1000;
    unit += 1;
  }
  const [whole = '', fraction = ''] = String(rest).split('.');
  const kept = fraction.slice(0, fixed).replace(/0+$/, '');
  return whole + (kept && `.${kept}`) + units[unit];
}
