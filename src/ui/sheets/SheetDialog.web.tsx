import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SheetDialogProps } from './sheetDialogProps';

const FOCUSABLE = 'a[href], button, input, textarea, select, [tabindex="0"]';
const UNREACHABLE = ':disabled, [aria-disabled="true"], [tabindex="-1"]';

const focusablesIn = (dialog: HTMLElement) =>
  [...dialog.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => !element.matches(UNREACHABLE) && element.getClientRects().length > 0,
  );

/** Where Tab leads from `current`, or nothing when the browser's own next step stays inside. */
function wrappedStep(dialog: HTMLElement, current: Element | null, isBackward: boolean) {
  const focusables = focusablesIn(dialog);
  const [first, last] = [focusables.at(0), focusables.at(-1)];
  const isInside = current !== dialog && dialog.contains(current);
  const edge = isBackward ? first : last;
  if (isInside && current !== edge) return undefined;
  return (isBackward ? last : first) ?? dialog;
}

function keepFocusWithin(dialog: HTMLElement) {
  const returnTo = document.activeElement;
  if (!dialog.contains(returnTo)) dialog.focus({ preventScroll: true });

  const handleKey = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    const { activeElement } = document;
    const innermost = activeElement?.closest('[aria-modal="true"]');
    // A popup over the sheet keeps the focus itself.
    if (innermost && innermost !== dialog) return;
    const target = wrappedStep(dialog, activeElement, event.shiftKey);
    if (!target) return;
    event.preventDefault();
    target.focus();
  };
  document.addEventListener('keydown', handleKey);

  return () => {
    document.removeEventListener('keydown', handleKey);
    const isFree = document.activeElement === null || document.activeElement === document.body;
    if (isFree && returnTo instanceof HTMLElement) returnTo.focus({ preventScroll: true });
  };
}

/** Keeps the keyboard's focus within the sheet and returns it to where it was. */
export function SheetDialog({ title, onHeight, children }: SheetDialogProps) {
  const frame = useRef<View>(null);

  useEffect(() => {
    const dialog: unknown = frame.current;
    return dialog instanceof HTMLElement ? keepFocusWithin(dialog) : undefined;
  }, []);

  return (
    <View
      ref={frame}
      role="dialog"
      aria-modal
      aria-label={title}
      tabIndex={-1}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={[StyleSheet.absoluteFill, styles.frame]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { outlineWidth: 0 } });
