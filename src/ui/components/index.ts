/**
 * What most screens are drawn with, for screens that need a lot of it. A screen that takes one thing from
 * here evaluates all of it, so what only few screens need (the pickers, the ratings)
 * has no place in this list and is imported from its own file.
 */
export { ActivitySpinner } from './ActivitySpinner';
export { BasicFlatList } from './BasicFlatList';
export { Checkbox } from './Checkbox';
export { Chip } from './Chip';
export { Divider } from './Divider';
export { DotBadge } from './DotBadge';
export { KeyboardAvoidingView } from './KeyboardAvoidingView';
export { MbtiChip } from './MbtiChip';
export { MirvoButton, MirvoButton as Button } from './MirvoButton';
export { MirvoTextInput } from './MirvoTextInput';
export { NotificationPermissionGuideCard } from './NotificationPermissionGuideCard';
export { NumberBadge } from './NumberBadge';
export { PersonalityTestCard } from './PersonalityTestCard';
export { PersonalityTestListItem } from './PersonalityTestListItem';
export { Radio } from './Radio';
export { SafeFlatList } from './SafeFlatList';
export { SkeletonBar } from './SkeletonBar';
export { Stack } from './Stack';
export { StackNavigationHeader } from './StackNavigationHeader';
export { StatusView } from './StatusView';
export { AnimatedText, Text } from './Text';
export { Tooltip } from './Tooltip';
export { TopHeader } from './TopHeader';
export { Typography } from './Typography';
export { ZoomGallery } from './ZoomGallery';
