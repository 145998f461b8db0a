import { translate, type TextKey } from '@/core/i18n';

const steps: readonly { from: number; word: TextKey }[] = [
  { from: 100_000_000, word: '억.t' },
  { from: 10_000, word: '만.t' },
  { from: 1000, word: '천.t' },
];

/** A count as short as people say it: "5.3천명". */
export function formatCompactNumber(value: number, unit: string): string {
  const step = steps.find(({ from }) => value >= from);
  return step
    ? `${(value / step.from).toFixed(1)}${translate(step.word)}${unit}`
    : `${value}${unit}`;
}
