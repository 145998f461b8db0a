import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { retryFailedLoads } from '@/core/api';
import { Mascot } from '@/ui/illustrations/Mascot';
import type { ColorInput } from '@/ui/tokens/colorToken';
import { fontFamilyByWeight, type FontWeightName } from '@/ui/tokens/fonts';

import { MirvoButton } from './MirvoButton';
import { Typography } from './Typography';

const OFFSET_UNIT = 20;

type StatusViewProps = {
  /** "full" fills the space it is given, "inline" takes the height of its content. */
  variant?: 'full' | 'inline';
  gap?: number;
  /** Lowers the content, in steps of 20 points. */
  topOffset?: number;
  /** Lifts the content, in steps of 20 points. */
  bottomOffset?: number;
  containerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const Spacer = ({ offset }: { offset?: number }) =>
  offset ? <View style={{ height: offset * OFFSET_UNIT }} /> : null;

function StatusViewColumn({
  variant = 'full',
  gap = 20,
  topOffset,
  bottomOffset,
  containerStyle,
  children,
}: StatusViewProps) {
  return (
    <View style={[styles.column, variant === 'full' && styles.full, { gap }, containerStyle]}>
      <Spacer offset={topOffset} />
      {children}
      <Spacer offset={bottomOffset} />
    </View>
  );
}

const StatusViewIcon = (props: { icon: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={props.style}>{props.icon}</View>
);

type StatusViewTextProps = {
  text: string;
  size?: number;
  lineHeight?: number;
  weight?: FontWeightName;
  color?: ColorInput;
  style?: StyleProp<TextStyle>;
};

function StatusViewText({ text, size, weight, ...textProps }: StatusViewTextProps) {
  return (
    <Typography
      align="center"
      fontSize={size}
      fontFamily={weight && fontFamilyByWeight[weight]}
      {...textProps}
    >
      {text}
    </Typography>
  );
}

const StatusViewTitle = (props: StatusViewTextProps) => (
  <StatusViewText weight="bold" size={18} lineHeight={24} color="black" {...props} />
);

const StatusViewDescription = (props: StatusViewTextProps) => (
  <StatusViewText weight="medium" size={16} lineHeight={22} color="black-op-40" {...props} />
);

type StatusViewButtonProps = {
  label: string;
  isLoading?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const StatusViewButton = ({ label, isLoading, onPress, style }: StatusViewButtonProps) => (
  <MirvoButton loadingIndicatorVisible={isLoading} onPress={onPress} style={style}>
    {label}
  </MirvoButton>
);

type NetworkErrorStatusViewProps = {
  description?: string;
  buttonText?: string;
  isLoading?: boolean;
  onRetry?: () => void;
  /** What else the user can do. */
  children?: ReactNode;
};

/** What a screen shows when its data could not be loaded. */
function NetworkErrorStatusView({
  description,
  buttonText,
  isLoading = false,
  onRetry,
  children,
}: NetworkErrorStatusViewProps) {
  const { t } = useTranslation();
  return (
    <StatusViewColumn>
      <StatusViewIcon icon={<Mascot mood="surprised" tone="grey" size={100} />} />
      <StatusViewDescription
        text={description ?? t('잠시 후 다시 시도해주세요.t')}
        size={18}
        lineHeight={24}
      />
      {onRetry && (
        <StatusViewButton
          label={buttonText ?? t('다시 시도.t')}
          isLoading={isLoading}
          onPress={() => {
            onRetry();
            void retryFailedLoads();
          }}
        />
      )}
      {children}
    </StatusViewColumn>
  );
}

/** An empty, loading or failed state in place of content, built from members in any order. */
export const StatusView = Object.assign(StatusViewColumn, {
  Icon: StatusViewIcon,
  Title: StatusViewTitle,
  Description: StatusViewDescription,
  Button: StatusViewButton,
  NetworkError: NetworkErrorStatusView,
});

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  full: { flex: 1 },
});
