import { Fragment } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Dot } from '@/ui/components/Dot';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';
import { resolveColor, type ColorInput } from '@/ui/tokens/colorToken';
import { photoText } from '@/ui/tokens/photoText';
import type { TextVariant } from '@/ui/tokens/textStyles';

import { selectPersonFacts, type PersonFacts } from './personFacts';

type UserCardSubInfoSectionProps = PersonFacts & {
  color?: ColorInput;
  dotSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textVariant?: TextVariant;
};

/** A person's place, and how far away it is or what they do. */
export function UserCardSubInfoSection({
  color = MirvoColor.White,
  dotSize = 2.5,
  containerStyle,
  textStyle,
  textVariant,
  ...person
}: UserCardSubInfoSectionProps) {
  // The distance follows the language.
  useTranslation();
  const { country } = useCountry();
  const facts = selectPersonFacts(country, person);
  return (
    <View style={[styles.row, containerStyle]}>
      {facts.map((fact, index) => (
        <Fragment key={index}>
          {index > 0 && <Dot size={dotSize} color={resolveColor(color)} />}
          <Typography
            variant={textVariant}
            color={color}
            numberOfLines={1}
            style={[photoText, styles.text, textStyle]}
          >
            {fact}
          </Typography>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', pointerEvents: 'none' },
  text: { flexShrink: 1 },
});
