import type { ViewStyle } from 'react-native';

/** Width by height of a photo on a person's card. */
export const USER_PROFILE_IMAGE_ASPECT_RATIO = 0.75;

const BUTTON_HEIGHT = 56;
const BUTTON_RADIUS = BUTTON_HEIGHT / 2;

/** A "left" and a "right" button beside each other make one pill. */
export const FULL_USER_CARD_ACTION_BUTTON = {
  HEIGHT: BUTTON_HEIGHT,
  ICON_SIZE: 24,
  TYPE_STYLES: {
    default: { flex: 1, borderRadius: BUTTON_RADIUS },
    left: {
      flex: 1,
      borderTopLeftRadius: BUTTON_RADIUS,
      borderBottomLeftRadius: BUTTON_RADIUS,
    },
    right: {
      width: BUTTON_HEIGHT,
      // Without the overlap some screens show a hairline between the two.
      marginLeft: -0.5,
      borderTopRightRadius: BUTTON_RADIUS,
      borderBottomRightRadius: BUTTON_RADIUS,
    },
  } satisfies Record<string, ViewStyle>,
} as const;

export type CardButtonType = keyof typeof FULL_USER_CARD_ACTION_BUTTON.TYPE_STYLES;

export const USER_LIST_ITEM = { HEIGHT: 84, PROFILE_IMAGE_SIZE: 60 } as const;
