import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Dimensions, Platform, ScrollView, StyleSheet, View } from 'react-native';

const INSET = 16;
const GAP = 10;

type CardRowProps<Item> = {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  renderCard: (item: Item, width: number) => ReactNode;
};

/** Cards nearly as wide as the window; one swipe leads to the next one. Without cards there is no row. */
export function CardRow<Item>({ items, keyOf, renderCard }: CardRowProps<Item>) {
  const [cardWidth] = useState(() => Dimensions.get('window').width - 2 * INSET);
  const row = useRef<ScrollView>(null);
  const count = items.length;

  useEffect(() => {
    row.current?.scrollTo({ x: 0, animated: false });
  }, [count]);

  if (count === 0) return null;
  return (
    <ScrollView
      ref={row}
      horizontal
      scrollEnabled={count > 1}
      snapToInterval={cardWidth + GAP}
      disableIntervalMomentum
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={[styles.row, count > 1 && snappingRow]}
      contentContainerStyle={styles.cards}
    >
      {items.map((item, index) => (
        <View key={`${keyOf(item)}-${index}`} style={[{ width: cardWidth }, snappingCard]}>
          {renderCard(item, cardWidth)}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  cards: { gap: GAP, paddingHorizontal: INSET },
});

/** Browsers don't know the snapping of the phones' lists. */
const snappingRow = Platform.select<object>({ web: { scrollSnapType: 'x mandatory' } });
const snappingCard = Platform.select<object>({
  web: { scrollSnapAlign: 'center', scrollSnapStop: 'always' },
});
