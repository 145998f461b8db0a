import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { StatusView } from '@/ui/components/StatusView';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';

type StationEmptyListProps = { description: string; onPress?: () => void };

export function StationEmptyList({ description, onPress }: StationEmptyListProps) {
  const { t } = useTranslation();
  return (
    <StatusView bottomOffset={3}>
      <StatusView.Icon icon={<Illustration type="WinkingLesserPanda" width={150} height={180} />} />
      <StatusView.Description
        text={description}
        size={18}
        lineHeight={24}
        color={MirvoColor.Gray500}
        style={styles.description}
      />
      {onPress && (
        <StatusView.Button label={t('둘러보기.t')} onPress={onPress} style={styles.button} />
      )}
    </StatusView>
  );
}

const styles = StyleSheet.create({ description: { marginTop: 20 }, button: { width: 120 } });
