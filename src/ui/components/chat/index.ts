export { Bubble, type BubbleCorner } from './Bubble';
export { Button, type ButtonProps } from './Button';
export { ButtonGroup } from './ButtonGroup';
export { LoadingIndicatorPure } from './LoadingIndicatorPure';
export { Wrap } from './Wrap';
