/*
 * Renders the store's packs, plans and purchase sheet from sample data, with no connection to a
 * real store. A sample purchase context surrounds the whole page, while the session context covers
 * just the purchase sheet. The other specimens get their items as props from the same sample
 * functions, so the same packs and plans appear throughout.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { SessionContext, type Session } from '@/core/session';
import { PurchaseReactContext } from '@/features/store/core/PurchaseProvider';
import { StoreProductItem } from '@/features/store/screens/store/StoreProductItem';
import { SubscriptionFullCard } from '@/features/store/sheets/cards/SubscriptionFullCard';
import { PurchaseSheetBody } from '@/features/store/sheets/PurchaseSheetBody';
import { SubscriptionProductList } from '@/features/store/sheets/SubscriptionProductList';

import { Sheet, Specimen } from '../Specimen';
import { samplePacks, samplePlans, samplePurchaseContext } from './storeSamples';

/**
 * One month, shared by the running and the ending card; the list of plans takes only the renewal
 * date. The times name no zone, and a JavaScript Date reads such a value as local time.
 */
const period = { startedAt: '2026-05-01T03:00:00', renewsAt: '2026-06-01T03:00:00' };

export default function StorePage() {
  const { t } = useTranslation();
  // Decides two things on this page: whether packs are priced in yen or won, and whether the
  // sheet's session says that subscriptions are available.
  const { isJapan } = useCountry();
  // Id of the item last reported by the purchase sheet, shown in the specimen's title. It is empty
  // until the sheet calls onChangeItem.
  const [chosen, setChosen] = useState('');
  // Drawn twice below, first plainly and then with the bonus badge. In the second group the pack
  // marked isBest, the one of 130, stands in as the selected one.
  const packs = samplePacks(isJapan);
  // SubscriptionFullCard takes the fields of customItem as its props, so the outer product is
  // dropped here, whereas SubscriptionProductList gets whole products. The last specimen uses
  // slice(0, 1) to show the first plan in three states; with an empty list it would draw nothing
  // rather than fail.
  const plans = samplePlans(t).map(({ customItem }) => customItem);
  return (
    <PurchaseReactContext value={samplePurchaseContext(t, isJapan)}>
      <Sheet>
        <Specimen name={`Purchase sheet (chosen: ${chosen})`} style={styles.wide}>
          {/* The sheet asks nothing else of the session. */}
          <SessionContext value={{ isSubscriptionAvailable: isJapan } as Session}>
            <PurchaseSheetBody
              subscriptionType="send_like"
              onChangeItem={({ iapItem }) => setChosen(iapItem.id)}
            />
          </SessionContext>
        </Specimen>
        <Specimen name="Packs in the store" style={styles.cards}>
          {packs.map((item) => (
            <StoreProductItem key={item.iapItem.id} item={item} />
          ))}
        </Specimen>
        <Specimen name="Packs during a promotion, one selected" style={styles.cards}>
          {packs.map((item) => (
            <StoreProductItem
              key={item.iapItem.id}
              item={item}
              showBonusBadge
              isSelected={item.customItem.isBest}
            />
          ))}
        </Specimen>
        <Specimen name="Plans to choose from" style={styles.wide}>
          <SubscriptionProductList
            products={samplePlans(t)}
            renewsAt={period.renewsAt}
            onChangeItem={() => undefined}
          />
        </Specimen>
        <Specimen name="Plans on offer" style={styles.cards}>
          {plans.map((plan) => (
            <SubscriptionFullCard key={plan.productId} {...plan} />
          ))}
        </Specimen>
        <Specimen name="Recommended upgrade, running, ending" style={styles.cards}>
          {plans.slice(0, 1).map((plan) => (
            <View key={plan.productId} style={styles.cards}>
              <SubscriptionFullCard {...plan} isUpgradeRecommended />
              <SubscriptionFullCard {...plan} {...period} state="active" />
              <SubscriptionFullCard {...plan} {...period} state="cancelled" />
            </View>
          ))}
        </Specimen>
      </Sheet>
    </PurchaseReactContext>
  );
}

/**
 * `wide` pulls the content out by 16 on both sides, and `cards` sets the gap between stacked
 * cards, inside the last specimen too.
 */
const styles = StyleSheet.create({ cards: { gap: 16 }, wide: { marginHorizontal: -16 } });
