import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { userEvent } from '@/core/analytics';

import { RatingTabTopNavigation } from './frame/RatingTabTopNavigation';
import { RatingCardSlide } from './RatingCardSlide';

const RatingContainer = () => (
  <View style={styles.tab}>
    <RatingCardSlide />
    <RatingTabTopNavigation />
  </View>
);

/** One person after the other, to be rated. */
export function RatingTabScreen() {
  useEffect(() => userEvent.log('enter_rating_page'), []);
  return <RatingContainer />;
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
