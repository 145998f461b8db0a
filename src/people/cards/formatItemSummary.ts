import { translate } from '@/core/i18n';

type ItemSummary = {
  items: readonly string[];
  /** Follows the number of the other items. */
  multipleSuffix?: string;
};

/** The first item of a list, and how many others there are. */
export function formatItemSummary({ items, multipleSuffix = '' }: ItemSummary): string {
  const [item, ...others] = items;
  if (item === undefined) return '';
  if (others.length === 0) return item;
  return translate('{{item}} 외 {{value}}.t', { item, value: others.length }) + multipleSuffix;
}
