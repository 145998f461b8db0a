import { StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { ContainedButton } from '@/ui/components/ContainedButton';
import { Typography } from '@/ui/components/Typography';
import { BottomSheetProvider } from '@/ui/sheets/BottomSheetProvider';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

import { Sheet, Specimen } from '../Specimen';

function Openers() {
  const { open } = useBottomSheet();
  const { lang } = useCountry();
  const sentence =
    lang === 'ko' ? '동네 친구에게 먼저 인사해 볼까요?' : '近くの友達に挨拶してみませんか？';
  const button = (label: string) => ({ label, onPress: () => true });
  return (
    <Sheet>
      <Specimen name="option sheet">
        <ContainedButton
          onPress={() =>
            open({
              title: sentence,
              description: sentence.repeat(2),
              Body2Component: (
                <View style={styles.body}>
                  <Typography>Body 2</Typography>
                </View>
              ),
              primaryButton: button('OK'),
              secondaryButton: button('Cancel'),
            })
          }
        >
          Open
        </ContainedButton>
      </Specimen>
    </Sheet>
  );
}

export default function SheetsPage() {
  return (
    <BottomSheetProvider>
      <Openers />
    </BottomSheetProvider>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 } });
