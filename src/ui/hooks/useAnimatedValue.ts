import { useState } from 'react';
import { Animated } from 'react-native';

/** A value for `animate`, which keeps it for the life of the component. */
export const useAnimatedValue = (start: number) => useState(() => new Animated.Value(start))[0];
