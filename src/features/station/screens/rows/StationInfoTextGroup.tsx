import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { useSession } from '@/core/session';
import { Dot } from '@/ui/components/Dot';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { selectStationInfo, type StationInfo } from './selectStationInfo';

export function StationInfoTextGroup(person: StationInfo) {
  // The texts follow the language.
  useTranslation();
  const { country } = useCountry();
  const { gender } = useSession();
  return (
    <View style={styles.line}>
      {selectStationInfo(person, { country, gender }).map(({ text, isStrong }, index) => (
        <Fragment key={index}>
          {index > 0 && <Dot size={2} color={MirvoColor.BlackOp40} />}
          <Typography
            color={isStrong ? 'mirvo-purple' : 'black-op-40'}
            numberOfLines={1}
            style={isStrong ? styles.strong : styles.text}
          >
            {text}
          </Typography>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  /** What matters most is short, and stays whole. */
  strong: { flexShrink: 0 },
  text: { flexShrink: 1 },
});
