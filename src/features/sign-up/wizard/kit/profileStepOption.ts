import type { ViewStyle } from 'react-native';

/** The key is what the step stores, the label what the user reads. */
export type ProfileStepOption<Key extends string = string> = { key: Key; label: string };

export const optionListStyle: ViewStyle = {
  flex: 1,
  width: '100%',
  justifyContent: 'center',
  gap: 8,
};
