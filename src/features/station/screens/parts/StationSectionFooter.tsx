import { StyleSheet, View } from 'react-native';

import { TextButton } from '@/ui/components/TextButton';

type StationSectionFooterProps = { label: string; onPress: () => void };

/** Leads on from the end of a section. */
export const StationSectionFooter = ({ label, onPress }: StationSectionFooterProps) => (
  <View style={styles.footer}>
    <TextButton subType="primary" size="large" onPress={onPress}>
      {label}
    </TextButton>
  </View>
);

const styles = StyleSheet.create({
  footer: { alignItems: 'center', justifyContent: 'center', height: 44 },
});
