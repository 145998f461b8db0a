import { isBackAwaited, pressBack } from '../back-button/backPress';

/*
 * Stands between the browser's back button and the router, and so is loaded before the router:
 *
 * - Sheets and screens that take the back button on phones are asked first, or the sheet would stay
 *   while the screen below it changes.
 * - After a reset of the app's stack (a sign-out, say) the browser still holds the old addresses, and
 *   its back button would show screens that no longer exist. Such entries never reach the router: the
 *   address stays where it is.
 */
type EntryState = { id?: string; depth?: number } | null;

const known = new Set<string>();
let current = { state: history.state as EntryState, url: '/' };
let isGuarding = false;
let isOwnMove = false;
let isAddressHeld = false;
/** How far a press has led that is being taken back, to ask the app about it. */
let askedSteps = 0;

const replaceSilently = history.replaceState.bind(history);
const depthOf = (state: EntryState) => state?.depth ?? 0;

function noteCurrent() {
  current = { state: history.state as EntryState, url: location.href };
  if (current.state?.id) known.add(current.state.id);
}

for (const method of ['pushState', 'replaceState'] as const) {
  const original = history[method].bind(history);
  history[method] = (state: EntryState, title, url) => {
    const depth = depthOf(current.state) + (method === 'pushState' ? 1 : 0);
    original({ ...state, depth }, title, isAddressHeld ? undefined : url);
    noteCurrent();
  };
}

const go = history.go.bind(history);
history.go = (delta) => {
  isOwnMove = true;
  go(delta);
};

function finishAsking() {
  const steps = askedSteps;
  askedSteps = 0;
  noteCurrent();
  if (!pressBack()) history.go(-steps);
}

function handleMove(event: PopStateEvent) {
  const isOurs = isOwnMove;
  isOwnMove = false;
  if (askedSteps > 0) {
    event.stopImmediatePropagation();
    return finishAsking();
  }
  const state = event.state as EntryState;
  const steps = depthOf(current.state) - depthOf(state);
  if (isOurs) return noteCurrent();
  if (isGuarding && !(state?.id && known.has(state.id))) {
    event.stopImmediatePropagation();
    replaceSilently({ ...current.state, depth: depthOf(state) }, '', current.url);
    noteCurrent();
    if (steps > 0) pressBack();
    return undefined;
  }
  if (steps <= 0 || !isBackAwaited()) return noteCurrent();
  event.stopImmediatePropagation();
  askedSteps = steps;
  return go(steps);
}

addEventListener('popstate', handleMove, { capture: true });

/** From now on the entries made so far lead nowhere. */
export function forgetHistory() {
  isGuarding = true;
  known.clear();
}

/**
 * While the app shows no stack (maintenance, a sign-in that still loads) the router would name some
 * screen at random. The address then stays, and a reload leads back to where the user was.
 */
export function holdAddress(isHeld: boolean) {
  isAddressHeld = isHeld;
}
