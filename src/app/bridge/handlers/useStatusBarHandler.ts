import { StatusBar } from 'react-native';

import type { BridgeHandlers } from '../types';

const handlers = {
  STATUS_BAR_CURRENT_HEIGHT: () => StatusBar.currentHeight,
  STATUS_BAR_SET_BACKGROUND_COLOR: ({ data }) =>
    StatusBar.setBackgroundColor(data.color, data.animated),
  STATUS_BAR_SET_HIDDEN: ({ data }) => StatusBar.setHidden(data.hidden, data.animation),
  STATUS_BAR_SET_NETWORK_ACTIVITY_INDICATOR_VISIBLE: ({ data }) =>
    StatusBar.setNetworkActivityIndicatorVisible(data.visible),
  STATUS_BAR_SET_TRANSLUCENT: ({ data }) => StatusBar.setTranslucent(data.visible),
} satisfies Partial<BridgeHandlers>;

export const useStatusBarHandler = () => handlers;
