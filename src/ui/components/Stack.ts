import { StackNavigationView } from './StackNavigationView';

/** `Stack.View` is the frame of nearly every screen. */
export const Stack = { View: StackNavigationView };
