import { cloneElement, Fragment } from 'react';
import type { ReactElement } from 'react';

export type StickySection = {
  visible: boolean;
  stickyHeader?: ReactElement | null;
  content: ReactElement;
};

/** The children of a scroll view whose section headers stay at its top. */
export function buildStickySections(sections: readonly StickySection[]) {
  const children: ReactElement[] = [];
  const stickyHeaderIndices: number[] = [];
  sections.forEach(({ visible, stickyHeader, content }, index) => {
    if (!visible) return;
    // A section keeps its place in the list, and so its state, when the one above it goes.
    if (stickyHeader) {
      stickyHeaderIndices.push(children.length);
      // Phones give the header itself a style, which a fragment would refuse.
      children.push(cloneElement(stickyHeader, { key: `header-${index}` }));
    }
    children.push(<Fragment key={`content-${index}`}>{content}</Fragment>);
  });
  return { children, stickyHeaderIndices };
}
