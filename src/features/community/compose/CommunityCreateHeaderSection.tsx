import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session';
import { Chip } from '@/ui/components/Chip';
import { AngleDown16Icon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityUserInfo } from '../parts/CommunityUserInfo';
import { useCommunityCreateContext } from './CommunityCreateProvider';

/** Where the post will stand, and how its author will appear. */
export function CommunityCreateHeaderSection() {
  const { gender = 'M' } = useSession();
  const { category, nickname, personality } = useCommunityCreateContext().identity;
  return (
    <View style={styles.row}>
      {category && (
        <Chip
          label={category.displayName}
          color="black"
          fontSize={14}
          lineHeight={18}
          rightIcon={category.enabledPicker && <AngleDown16Icon width={16} height={16} />}
          containerStyle={styles.category}
          onPress={category.enabledPicker ? () => void category.openPicker() : undefined}
        />
      )}
      <CommunityUserInfo.Horizontal
        gender={gender}
        nickname={nickname}
        personalityTypeTag={personality?.typeTag ?? ''}
        personalityChipShowChevron={personality?.enabledPicker}
        personalityChipOnPress={
          personality?.enabledPicker ? () => void personality.openPicker() : undefined
        }
        containerStyle={styles.author}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
  },
  category: {
    flexShrink: 0,
    gap: 4,
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  author: { flexShrink: 1, marginLeft: 'auto' },
});
