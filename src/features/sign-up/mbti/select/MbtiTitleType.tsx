import { StyleSheet, View } from 'react-native';

import { Icon } from '@/ui/icons/Icon';
import { isIconName } from '@/ui/icons/iconTable';
import { MirvoColor } from '@/ui/tokens/colors';

const LETTER_SIZE = 30;

/** Letters are narrower than the grid on which they are drawn. */
const SIDE_ROOM = -7;

/** A letter of the title, or the line on which it will stand. */
export function MbtiTitleType({ mbti }: { mbti: string }) {
  const name = `MbtiManual${mbti.toUpperCase()}`;
  return isIconName(name) ? (
    <Icon name={name} size={LETTER_SIZE} style={styles.letter} />
  ) : (
    <View style={styles.blank} />
  );
}

const styles = StyleSheet.create({
  letter: { marginHorizontal: SIDE_ROOM },
  blank: { width: 14, height: 20, borderBottomWidth: 2, borderColor: MirvoColor.Black },
});
