import type { TextKey } from '@/core/i18n';
import { drinkingOptions, smokingOptions, type HabitOption } from '@/core/profile/habitOptions';

type ChoiceField = {
  title: TextKey;
  name: TextKey;
  /** The server's, when there are none. */
  options?: readonly HabitOption[];
};

/** The fields of the profile that are answered by choosing one of several options. */
export type ChoiceFieldKey = 'drinking' | 'smoking' | 'religion';

export const choiceFields: Record<ChoiceFieldKey, ChoiceField> = {
  drinking: { title: '술은 얼마나 드시나요?.t', name: '음주.t', options: drinkingOptions },
  smoking: { title: '흡연 하시나요?.t', name: '흡연.t', options: smokingOptions },
  religion: { title: '종교가 있으신가요?.t', name: '종교.t' },
};

export const isChoiceField = (key: unknown): key is ChoiceFieldKey =>
  typeof key === 'string' && Object.hasOwn(choiceFields, key);
