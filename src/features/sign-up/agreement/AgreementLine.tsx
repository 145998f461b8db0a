import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

import { AgreementTick } from '../wizard/kit/AgreementTick';

type AgreementLineProps = {
  label: string;
  subLabel?: string;
  /** Whether the user must agree, in a word. */
  duty: string;
  isChecked: boolean;
  onToggle: () => void;
  onOpenDocument: () => void;
};

/** Ticks wherever it is pressed, except on its name, which opens the document. */
export const AgreementLine = ({
  label,
  subLabel,
  duty,
  isChecked,
  onToggle,
  onOpenDocument,
}: AgreementLineProps) => (
  <View style={styles.line}>
    <Touchable
      label={label}
      role="checkbox"
      aria-checked={isChecked}
      style={StyleSheet.absoluteFill}
      onPress={onToggle}
    />
    <View style={styles.texts}>
      <View style={styles.name}>
        <Touchable
          label={label}
          role="link"
          hitSlop={8}
          style={styles.link}
          onPress={onOpenDocument}
        >
          <Typography variant="body3M" style={styles.underlined}>
            {label}
          </Typography>
        </Touchable>
        <Typography variant="caption1M" color="black-op-40" style={styles.untouched}>
          {duty}
        </Typography>
      </View>
      {subLabel ? (
        <Typography variant="caption1M" color="black-op-40" style={styles.untouched}>
          {subLabel}
        </Typography>
      ) : null}
    </View>
    <View style={styles.untouched}>
      <AgreementTick checked={isChecked} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Its tick stands above that of the grey row below.
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
    paddingRight: 16,
  },
  texts: { flex: 1, gap: 2, pointerEvents: 'box-none' },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'box-none' },
  link: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
  untouched: { flexShrink: 0, pointerEvents: 'none' },
});
