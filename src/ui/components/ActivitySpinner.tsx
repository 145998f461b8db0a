import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** The platform's small spinner, for lists and other places that load by themselves. */
export const ActivitySpinner = (props: ActivityIndicatorProps) => (
  <ActivityIndicator size="small" color={MirvoColor.BlackOp40} {...props} />
);
