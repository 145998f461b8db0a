import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

import { findActiveSection } from './findActiveSection';

const LONGEST_JUMP_MS = 1000;

type Span = { top: number; height: number };

/** Keeps a column of names and a column of their sections in step: each moves the other. */
export function useSectionTracking(count: number) {
  const [active, setActive] = useState(0);
  const names = useRef<ScrollView>(null);
  const sections = useRef<ScrollView>(null);
  const nameSpans = useRef<(Span | undefined)[]>([]);
  const sectionTops = useRef<(number | undefined)[]>([]);
  const namesHeight = useRef(0);
  const jump = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  const endJump = () => {
    clearTimeout(jump.current);
    jump.current = undefined;
  };
  useEffect(() => endJump, []);

  useEffect(() => {
    const span = nameSpans.current[active];
    if (!span || namesHeight.current === 0) return;
    const centred = span.top + span.height / 2 - namesHeight.current / 2;
    names.current?.scrollTo({ y: Math.max(0, centred), animated: true });
  }, [active]);

  return {
    active,
    names,
    sections,
    measureNames: (height: number) => {
      namesHeight.current = height;
    },
    measureName: (index: number, span: Span) => {
      nameSpans.current[index] = span;
    },
    measureSection: (index: number, top: number) => {
      sectionTops.current[index] = top;
    },
    jumpTo: (index: number) => {
      const top = sectionTops.current[index];
      if (top === undefined) return;
      setActive(index);
      endJump();
      // What passes by on the way isn't what the user asked for.
      jump.current = setTimeout(endJump, LONGEST_JUMP_MS);
      sections.current?.scrollTo({ y: top, animated: true });
    },
    endJump,
    followScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (jump.current !== undefined || count === 0) return;
      const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
      setActive(
        findActiveSection({
          offset: contentOffset.y,
          viewHeight: layoutMeasurement.height,
          contentHeight: contentSize.height,
          tops: Array.from({ length: count }, (_, index) => sectionTops.current[index]),
        }),
      );
    },
  };
}
