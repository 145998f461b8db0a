import { StyleSheet } from 'react-native';

import { useAppVersion } from '@/core/config/useAppVersion';
import { getUpdateChannelLabel } from '@/core/updates/updateChannel';
import { Typography } from '@/ui/components/Typography';

import { getVersionLine } from './versionLine';

export function VersionSection() {
  const version = useAppVersion();
  return (
    <Typography variant="caption1M" color="black-op-40" style={styles.line}>
      {version && getVersionLine(version, getUpdateChannelLabel())}
    </Typography>
  );
}

const styles = StyleSheet.create({ line: { marginTop: 16, marginHorizontal: 16 } });
