import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { StoreBanner, StorePromotion } from '@/core/api/records/store';
import { SafeFlatList } from '@/ui/components/SafeFlatList';
import { LoadingModalWithDescription } from '@/ui/overlays/LoadingModalWithDescription';

import type { ConsumableProduct } from '../../core/types';
import { StoreFooter, type StoreFooterProps } from './StoreFooter';
import { StoreHeader, type StoreHeaderProps } from './StoreHeader';
import { StoreProductItem } from './StoreProductItem';

type StoreProductListProps = Pick<
  StoreHeaderProps,
  'totalPoint' | 'totalExpiringBalance' | 'balanceNote' | 'onPressStoreHistory'
> &
  StoreFooterProps & {
    products?: ConsumableProduct[];
    /** Stands in the packs' place while there are none. */
    emptyComponent?: ReactElement;
    banner?: StoreBanner | null;
    promotion?: StorePromotion | null;
    selectedItem?: ConsumableProduct;
    isWaitingForStoreResponse?: boolean;
    onPressStoreItem?: (item: ConsumableProduct) => void;
  };

/** The whole store from its banner to its conditions. */
export function StoreProductList({
  products = [],
  emptyComponent,
  banner,
  promotion,
  totalPoint,
  totalExpiringBalance,
  balanceNote,
  selectedItem,
  isWaitingForStoreResponse = false,
  isMan,
  showEarningPointSection,
  onPressStoreItem,
  onPressStoreHistory,
}: StoreProductListProps) {
  const isPromotionActive = promotion?.isPromotionActive ?? false;
  return (
    <>
      <SafeFlatList
        data={products}
        keyExtractor={({ iapItem }) => iapItem.id}
        renderItem={({ item }) => (
          <StoreProductItem
            item={item}
            isSelected={item.iapItem.id === selectedItem?.iapItem.id}
            bonusColor={promotion?.itemExtraAmountColor}
            showBonusBadge={isPromotionActive}
            containerStyle={styles.row}
            onPressButton={onPressStoreItem}
          />
        )}
        ListHeaderComponent={
          <StoreHeader
            imageUrl={banner?.imagePath}
            isPromotionActive={isPromotionActive}
            totalPoint={totalPoint}
            totalExpiringBalance={totalExpiringBalance}
            balanceNote={balanceNote}
            onPressStoreHistory={onPressStoreHistory}
          />
        }
        ListEmptyComponent={emptyComponent}
        ListFooterComponent={
          <StoreFooter showEarningPointSection={showEarningPointSection} isMan={isMan} />
        }
        ListFooterComponentStyle={styles.footer}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      />
      <LoadingModalWithDescription visible={isWaitingForStoreResponse} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  row: { marginHorizontal: 16, marginBottom: 16 },
  footer: { flexGrow: 1, marginTop: 16 },
});
