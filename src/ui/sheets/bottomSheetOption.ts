import type { BottomSheetBackdropProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import type { FC, ReactElement } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export type BottomSheetButtonOption = {
  label: string;
  /** True closes the sheet, false leaves it open. */
  onPress: () => boolean | Promise<boolean>;
  disabled?: boolean;
  /** Primary button only: the loading modal shows and presses are ignored. */
  loading?: boolean;
  /** Runs one sheet animation after a press that closed the sheet. */
  onClose?: () => void;
};

export type BottomSheetOption = {
  title?: string;
  description?: string;
  HeaderComponent?: ReactElement;
  TitleComponent?: ReactElement;
  Body1Component?: ReactElement;
  Body2Component?: ReactElement;
  ButtonComponent?: ReactElement;
  primaryButton?: BottomSheetButtonOption;
  secondaryButton?: BottomSheetButtonOption;
  FooterComponent?: ReactElement;
  HandleComponent?: FC<BottomSheetHandleProps>;
  BackdropComponent?: FC<BottomSheetBackdropProps>;
  handleStyle?: StyleProp<ViewStyle>;
  handleIndicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  footerContainerStyle?: StyleProp<ViewStyle>;
  /** Its buttons take something from the user, so they wait for a finger that means them; the secondary one is free. */
  costs?: boolean;
  /** Doesn't open while the app's own sheet shows. Default: as `costs`. */
  givesWay?: boolean;
  /** Only a button, or `forceClose`, takes the sheet away. */
  preventClosingUnlessClickButton?: boolean;
  /** Default: the opposite of `preventClosingUnlessClickButton`. */
  enablePanDownToClose?: boolean;
  scrollable?: boolean;
  /** Heights of a scrollable sheet, as in "60%". */
  snapPoints?: string[];
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** Runs once when the sheet has closed; never for a sheet that another one replaced. */
  onClose?: () => void;
  /** Told at the start of every movement: true when the sheet moves to its open position. */
  onStateChange?: (isOpening: boolean) => void;
  defaultIndex?: -1 | 0;
  /** The host ignores every later sheet for the rest of its life. */
  isForceUpdate?: boolean;
};

/** Names the slots for callers that place a piece of content by position. */
export const BottomSheetSlotPosition = {
  header: 'HeaderComponent',
  body1: 'Body1Component',
  body2: 'Body2Component',
  footer: 'FooterComponent',
} as const satisfies Record<string, keyof BottomSheetOption>;

export type BottomSheetSlotPosition = keyof typeof BottomSheetSlotPosition;

/** What the controller holds of a sheet host. */
export type OptionBottomSheetHandle = {
  /** False when the host shows nothing, because it is pinned. */
  open: (option: BottomSheetOption) => boolean;
  update: (fields: BottomSheetOption) => void;
  close: () => void;
  forceClose: () => void;
  /** Takes the sheet away at once, as its screen has gone. */
  remove: () => void;
  /** Tells the showing sheet from those before and after it. */
  getSheetId: () => number | undefined;
};
