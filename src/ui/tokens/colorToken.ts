import { MirvoColor, type ColorName } from './colors';

type Digit = '0' | '1' | '2' | '3' | '4' | '5' | '6' | '7' | '8' | '9';

/** "BlackOp40" → "black-op-40" */
type KebabCase<
  Name extends string,
  Before extends string = '',
> = Name extends `${infer First}${infer Rest}`
  ? `${Separator<First, Before>}${Lowercase<First>}${KebabCase<Rest, First>}`
  : '';

type Separator<Letter extends string, Before extends string> = Before extends ''
  ? ''
  : Letter extends Digit
    ? Before extends Digit
      ? ''
      : '-'
    : Letter extends Uppercase<Letter>
      ? '-'
      : '';

/** The name of a colour as texts and inputs take it. */
type ColorToken = KebabCase<ColorName>;

/** A misspelt token doesn't compile, whereas a plain `string` would let it through. */
export type ColorInput =
  ColorToken | `#${string}` | `rgb${string}` | `hsl${string}` | 'transparent';

const toKebabCase = (name: string) =>
  name
    .replace(/([a-z0-9])([A-Z])/g, '$1-$2')
    .replace(/([a-z])([0-9])/g, '$1-$2')
    .toLowerCase();

const colorsByToken: Record<string, string> = Object.fromEntries(
  Object.entries(MirvoColor).map(([name, value]) => [toKebabCase(name), value]),
);

export const resolveColor = (color: ColorInput): string => colorsByToken[color] ?? color;
