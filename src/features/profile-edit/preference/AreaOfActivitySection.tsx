import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { MirvoCell } from '@/ui/components/MirvoCell';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';
import { MirvoColor } from '@/ui/tokens/colors';

import { askForArea } from './askForArea';

type AreaOfActivitySectionProps = { geolocation: string; onChange: (area: string) => void };

/** JP: the prefecture in which the user wants to meet people. */
export function AreaOfActivitySection({ geolocation, onChange }: AreaOfActivitySectionProps) {
  const { t } = useTranslation();
  const sheets = useBottomSheet();
  const [{ area, source }, setState] = useState({ area: geolocation, source: geolocation });
  if (source !== geolocation) setState({ area: geolocation || area, source: geolocation });

  const choose = async () => {
    const { action, value } = await askForArea(sheets, { geolocation: area });
    if (action !== 'primary' || !value) return;
    setState({ area: value, source });
    onChange(value);
  };

  return (
    <MirvoCell
      title={t('활동 지역.t')}
      value={area}
      RightComponet={
        <View style={styles.value}>
          <Typography variant="bigBody2Sb" color="mirvo-purple">
            {area}
          </Typography>
          <Icon name="RightThinOutlined" size={20} color={MirvoColor.BlackOp40} />
        </View>
      }
      onPress={choose}
    />
  );
}

const styles = StyleSheet.create({ value: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
