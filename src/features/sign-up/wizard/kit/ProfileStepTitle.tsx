import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import type { ColorInput } from '@/ui/tokens/colorToken';
import type { TextVariant } from '@/ui/tokens/textStyles';

const descriptionVariants = {
  body4: 'body3M',
  body2: 'bigBody3M',
} as const satisfies Record<string, TextVariant>;

export type ProfileStepTitleProps = {
  title: string;
  description?: string;
  descriptionColor?: ColorInput;
  descriptionVariant?: keyof typeof descriptionVariants;
  style?: StyleProp<ViewStyle>;
};

export const ProfileStepTitle = ({
  title,
  description,
  descriptionColor = 'gray-600',
  descriptionVariant = 'body4',
  style,
}: ProfileStepTitleProps) => (
  <View style={[styles.block, style]}>
    <Typography variant="titleB" align="left" role="heading">
      {title}
    </Typography>
    {description ? (
      <Typography
        variant={descriptionVariants[descriptionVariant]}
        color={descriptionColor}
        align="left"
      >
        {description}
      </Typography>
    ) : null}
  </View>
);

const styles = StyleSheet.create({ block: { alignItems: 'flex-start', gap: 8 } });
