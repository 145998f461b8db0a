/*
 * After a reset of the app's stack (a sign-out, say) the browser still holds the old addresses, and its
 * back button would show screens that no longer exist. The router can't prevent that, so this module,
 * loaded before the router, keeps such entries from reaching it: the address stays where it is.
 */
type Entry = { state: { id?: string } | null; url: string };

const known = new Set<string>();
let current: Entry = { state: null, url: '/' };
let isGuarding = false;
let isOwnMove = false;
let isAddressHeld = false;

const replaceSilently = history.replaceState.bind(history);

function noteCurrent() {
  current = { state: history.state as Entry['state'], url: location.href };
  if (current.state?.id) known.add(current.state.id);
}

for (const method of ['pushState', 'replaceState'] as const) {
  const original = history[method].bind(history);
  history[method] = (state, title, url) => {
    original(state, title, isAddressHeld ? undefined : url);
    noteCurrent();
  };
}

const go = history.go.bind(history);
history.go = (delta) => {
  isOwnMove = true;
  go(delta);
};

addEventListener(
  'popstate',
  (event) => {
    const isOurs = isOwnMove;
    isOwnMove = false;
    const id = (event.state as Entry['state'])?.id;
    if (isOurs || !isGuarding || (id !== undefined && known.has(id))) return noteCurrent();
    event.stopImmediatePropagation();
    replaceSilently(current.state, '', current.url);
  },
  { capture: true },
);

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
