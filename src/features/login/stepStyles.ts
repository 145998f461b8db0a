import { StyleSheet } from 'react-native';

/** Lets the screen's own animation end before the keyboard comes up. */
export const focusDelayMs = 250;

export const stepStyles = StyleSheet.create({
  step: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 20, paddingTop: 20 },
  buttons: { gap: 4, paddingTop: 24, paddingBottom: 12 },
});
