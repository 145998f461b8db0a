import { SectionList, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useSession } from '@/core/session';
import { MissingView } from '@/ui/components/MissingView';
import { QueryView } from '@/ui/components/QueryView';
import { joinQueries } from '@/ui/components/queryState';
import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';

import { usePurchaseContext } from '../../core/PurchaseProvider';
import { useSubscriptionPurchase } from '../../flows/useSubscriptionPurchase';
import { SubscriptionFullCard } from '../../sheets/cards/SubscriptionFullCard';
import { SubscriptionPolicySection } from '../../sheets/cards/SubscriptionPolicySection';
import { buildSubscriptionSections } from './buildSubscriptionSections';

function SubscriptionList() {
  const { t } = useTranslation();
  const { subscription, buyPlan } = usePurchaseContext();
  const { changeSubscription, openManageSubscriptions } = useSubscriptionPurchase();
  const sections = buildSubscriptionSections({
    t,
    subscription,
    onSubscribe: (product) => void buyPlan(product, { source: 'subscription_store' }),
    changeSubscription,
    openManageSubscriptions,
  });
  const cardCount = sections.reduce((sum, { data }) => sum + data.length, 0);

  return (
    <SectionList
      sections={sections}
      keyExtractor={({ productId }) => productId}
      renderSectionHeader={({ section }) => (
        <Typography
          variant="bigBody2Sb"
          role="heading"
          style={[styles.title, section !== sections[0] && styles.laterTitle]}
        >
          {section.title}
        </Typography>
      )}
      renderItem={({ item, index }) => (
        <View style={[styles.card, index > 0 && styles.laterCard]}>
          <SubscriptionFullCard {...item} />
        </View>
      )}
      ListFooterComponent={<SubscriptionPolicySection />}
      ListFooterComponentStyle={[styles.notes, { marginTop: cardCount > 1 ? 100 : 220 }]}
      contentContainerStyle={styles.content}
      stickySectionHeadersEnabled={false}
      bounces={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** Where a man in Japan takes, changes or ends his monthly plan. */
export function SubscriptionScreen() {
  const { t } = useTranslation();
  const { isSubscriptionAvailable } = useSession();
  const { plansQuery, statusQuery } = usePurchaseContext().subscription;
  return (
    <Stack.View title={t('정기 구독.t')}>
      {isSubscriptionAvailable ? (
        <QueryView query={joinQueries(plansQuery, statusQuery)}>
          {() => <SubscriptionList />}
        </QueryView>
      ) : (
        <MissingView />
      )}
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  notes: { flexGrow: 1 },
  title: { marginVertical: 10, marginHorizontal: 16 },
  laterTitle: { marginTop: 34 },
  card: { marginHorizontal: 16 },
  laterCard: { marginTop: 16 },
});
