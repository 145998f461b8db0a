import { useRef, useState, type ReactNode } from 'react';

import { MirvoPager, type MirvoPagerHandle } from './MirvoPager';
import { useGalleryControls } from './useGalleryControls';
import { ZoomPage, type ZoomPageHandle } from './ZoomPage';

type ZoomGalleryProps<Item> = {
  data: readonly Item[];
  renderItem: (page: { item: Item; index: number }) => ReactNode;
  keyExtractor: (item: Item, index: number) => string;
  initialIndex?: number;
};

/** Pictures to swipe through and to look at closely; it fills its parent. */
export function ZoomGallery<Item>({
  data,
  renderItem,
  keyExtractor,
  initialIndex = 0,
}: ZoomGalleryProps<Item>) {
  const [index, setIndex] = useState(initialIndex);
  const [isZoomed, setIsZoomed] = useState(false);
  const pager = useRef<MirvoPagerHandle>(null);
  const current = useRef<ZoomPageHandle>(null);

  useGalleryControls({
    turn: (pages) => pager.current?.scrollToIndex({ index: index + pages }),
    zoom: (direction) => current.current?.zoom(direction),
  });

  return (
    <MirvoPager
      ref={pager}
      data={data}
      keyExtractor={keyExtractor}
      initialPage={initialIndex}
      swipeEnabled={!isZoomed}
      onChangeIndex={(page) => {
        setIndex(page.index);
        setIsZoomed(false);
      }}
      renderItem={(page) => (
        <ZoomPage
          ref={page.index === index ? current : undefined}
          isCurrent={page.index === index}
          isZoomed={isZoomed}
          onZoomChange={setIsZoomed}
        >
          {renderItem(page)}
        </ZoomPage>
      )}
    />
  );
}
