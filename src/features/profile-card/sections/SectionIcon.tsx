import { StyleSheet } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import type { IconName } from '@/ui/icons/iconTable';

/** Stands before a section's title, as quiet as the title itself. */
export const SectionIcon = ({ name }: { name: IconName }) => (
  <Icon name={name} size={16} style={styles.icon} />
);

const styles = StyleSheet.create({ icon: { opacity: 0.6 } });
