import { StyleSheet } from 'react-native';

import { Typography } from '@/ui/components/Typography';

export const SettingSectionHeader = ({ title }: { title: string }) => (
  <Typography variant="body2Sb" color="black-op-40" role="heading" style={styles.title}>
    {title}
  </Typography>
);

const styles = StyleSheet.create({ title: { marginTop: 24, marginBottom: 4, marginLeft: 16 } });
