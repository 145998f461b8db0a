export { Stack } from './Stack';
export { StackNavigationHeader } from './StackNavigationHeader';
export { StackNavigationView } from './StackNavigationView';
export { TopHeader } from './TopHeader';
