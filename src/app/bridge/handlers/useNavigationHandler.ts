import type { BridgeHandlers } from '../types';
import { isReturnTarget, toRoute } from './navigationTarget';

/** A page that is tapped twice in haste means one screen. */
const PUSH_INTERVAL = 500;
/** The new first screen needs a moment before others can lie on it. */
const RESET_PUSH_DELAY = 200;

let lastPushTime = 0;

export const navigationHandlers = {
  NAVIGATION_NAVIGATE: ({ data }, { navigation }) => {
    const route = toRoute(data);
    if (isReturnTarget(route.pathname) && navigation.canDismiss()) navigation.dismissTo(route);
    else navigation.navigate(route);
  },
  NAVIGATION_GO_BACK: (_, { navigation }) => navigation.back(),
  NAVIGATION_CAN_GO_BACK: (_, { navigation }) => navigation.canGoBack(),
  NAVIGATION_PUSH: ({ data }, { navigation }) => {
    const now = Date.now();
    if (now - lastPushTime < PUSH_INTERVAL) return;
    lastPushTime = now;
    navigation.push(toRoute(data));
  },
  NAVIGATION_POP_TO_TOP: (_, { navigation }) => navigation.dismissAll(),
  NAVIGATION_POP: ({ data: count }, { navigation }) => navigation.dismiss(count),
  NAVIGATION_REPLACE: ({ data }, { navigation, whenInFront }) =>
    whenInFront(() => navigation.replace(toRoute(data))),
  NAVIGATION_RESET: ({ data }, { navigation }) => {
    const [first, ...others] = data.routes.map(toRoute);
    if (!first) return;
    if (navigation.canDismiss()) navigation.dismissAll();
    navigation.replace(first);
    setTimeout(() => others.forEach((route) => navigation.push(route)), RESET_PUSH_DELAY);
  },
  NAVIGATION_RELOAD: (_, { webView }) => webView.reload(),
  NAVIGATION_SET_OPTIONS: ({ data }, { navigation }) => navigation.setOptions(data),
} satisfies Partial<BridgeHandlers>;

export const useNavigationHandler = () => navigationHandlers;
