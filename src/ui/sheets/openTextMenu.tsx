import { StyleSheet, View, type TextStyle } from 'react-native';

import { TextButton } from '@/ui/components/TextButton';
import { Typography } from '@/ui/components/Typography';

import type { BottomSheetOperations } from './sheetController';

type TextMenuItem = {
  /** The caller's own name for the choice. */
  id: string;
  label: string;
  style?: TextStyle;
  disabled?: boolean;
};

type TextMenuOptions = {
  title: string;
  textMenuList: TextMenuItem[];
  /** Runs when the sheet has started to close. */
  onSuccess?: (item: TextMenuItem) => void | Promise<void>;
  onClose?: () => void;
};

/** A sheet that lists what can be done. */
export function openTextMenu(
  sheets: Pick<BottomSheetOperations, 'open' | 'close'>,
  { title, textMenuList, onSuccess, onClose }: TextMenuOptions,
): void {
  let isChosen = false;
  const choose = async (item: TextMenuItem) => {
    // The items can still be tapped while the sheet goes down.
    if (isChosen) return;
    isChosen = true;
    sheets.close();
    await onSuccess?.(item);
  };
  sheets.open({
    TitleComponent: (
      <Typography variant="titleB" role="heading" style={styles.title}>
        {title}
      </Typography>
    ),
    Body2Component: (
      <View style={styles.menu}>
        {textMenuList.map((item) => (
          <TextButton
            key={item.id}
            size="large"
            disabled={item.disabled}
            style={styles.item}
            textStyle={[styles.label, item.style]}
            onPress={() => choose(item)}
          >
            {item.label}
          </TextButton>
        ))}
      </View>
    ),
    onClose,
  });
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  menu: { paddingHorizontal: 4, paddingTop: 12, paddingBottom: 8 },
  item: { justifyContent: 'flex-start' },
  label: { fontSize: 18, lineHeight: 24, fontWeight: 500, textAlign: 'left' },
});
