type PullListener = { onPull: (distance: number) => void; onRelease: () => void };

/** Below this a finger is only pressing. */
const SLACK = 8;

/** Follows a finger or mouse that drags down a scroll view (the box's first child) which stands at its top. */
export function watchPull(box: HTMLElement, { onPull, onRelease }: PullListener): () => void {
  let start: { x: number; y: number } | undefined;
  let isPulling = false;
  let hasPulled = false;

  const begin = ({ clientX, clientY }: Touch | MouseEvent) => {
    const isAtTop = (box.firstElementChild?.scrollTop ?? 0) <= 0;
    start = isAtTop ? { x: clientX, y: clientY } : undefined;
    hasPulled = false;
  };

  const move = (event: Event, { clientX, clientY }: Touch | MouseEvent) => {
    if (!start) return;
    const down = clientY - start.y;
    const aside = Math.abs(clientX - start.x);
    if (!isPulling && (down < 0 || aside > SLACK)) start = undefined;
    if (!start || (!isPulling && down < SLACK)) return;
    isPulling = true;
    hasPulled = true;
    // Else the browser would scroll, or the mouse would mark the text that it passes.
    if (event.cancelable) event.preventDefault();
    document.getSelection()?.removeAllRanges();
    onPull(Math.max(0, down - SLACK));
  };

  const end = () => {
    start = undefined;
    if (!isPulling) return;
    isPulling = false;
    onRelease();
  };

  /** A mouse that lets go after a pull clicks as well, on the row where it began. */
  const swallowClick = (event: MouseEvent) => {
    if (hasPulled) event.stopPropagation();
    hasPulled = false;
  };

  const listeners = new AbortController();
  const { signal } = listeners;
  const firstTouch = (event: TouchEvent, handle: (touch: Touch) => void) => {
    const [touch] = event.touches;
    if (touch && event.touches.length === 1) handle(touch);
  };
  box.addEventListener('touchstart', (event) => firstTouch(event, begin), { signal });
  box.addEventListener('touchmove', (event) => firstTouch(event, (touch) => move(event, touch)), {
    signal,
    passive: false,
  });
  box.addEventListener('touchend', end, { signal });
  box.addEventListener('touchcancel', end, { signal });
  box.addEventListener('mousedown', begin, { signal });
  window.addEventListener('mousemove', (event) => move(event, event), { signal });
  window.addEventListener('mouseup', end, { signal });
  box.addEventListener('click', swallowClick, { signal, capture: true });
  return () => listeners.abort();
}
