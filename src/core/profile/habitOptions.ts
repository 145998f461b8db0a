import type { Habit } from '@/core/api/records/person';
import type { TextKey } from '@/core/i18n';

export type HabitOption<Key extends Habit = Habit> = { key: Key; label: TextKey };

export const drinkingOptions: readonly HabitOption<Exclude<Habit, 'electronic'>>[] = [
  { key: 'never', label: '안함#술.t' },
  { key: 'sometimes', label: '가끔#술.t' },
  { key: 'often', label: '자주#술.t' },
];

export const smokingOptions: readonly HabitOption[] = [
  { key: 'never', label: '안함#담배.t' },
  { key: 'sometimes', label: '가끔#담배.t' },
  { key: 'often', label: '자주#담배.t' },
  { key: 'electronic', label: '전자담배.t' },
];

/** What users read for a stored habit; nothing for one that the app doesn't know. */
export const findHabitLabel = (options: readonly HabitOption[], habit: string | undefined) =>
  options.find(({ key }) => key === habit)?.label;
