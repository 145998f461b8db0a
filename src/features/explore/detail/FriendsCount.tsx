import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

/** How many people of the other gender have the tag. */
export function FriendsCount({ count }: { count: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Typography variant="bigBody1B">
        {t('친구 {{value}}명.t', { value: count.toLocaleString() })}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: 44, justifyContent: 'center', paddingHorizontal: 16 },
});
