import type { PressableProps } from 'react-native';

type Control = Pick<PressableProps, 'role' | 'disabled' | 'onPress'>;

/** Answers the props with which a control takes the key that belongs to its role. */
export type PressByKey = (control: Control) => object | undefined;
