import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useParams } from '@/core/navigation/useParams';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { Stack } from '@/ui/components/Stack';
import { Touchable } from '@/ui/components/Touchable';
import { MoreIosOutlinedIcon } from '@/ui/icons';
import { SimpleBottomSheetProvider } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

import { CommunityDetailContainer } from './body/CommunityDetailContainer';
import { CommunityDetailProvider, useCommunityDetailContext } from './CommunityDetailProvider';
import type { CommunityDetailTarget } from './useCommunityDetail';

function CommunityDetailScreen() {
  const { t } = useTranslation();
  const { openPostMoreMenu } = useCommunityDetailContext();
  const [isAtTop, setIsAtTop] = useState(true);
  return (
    <CommonSafeAreaView edges={['bottom']}>
      <Stack.View
        headerStyle={[styles.header, !isAtTop && styles.scrolled]}
        HeaderRightComponent={
          <Touchable
            label={t('더보기.t')}
            onPress={openPostMoreMenu}
            style={({ pressed }) => [styles.more, pressed && styles.pressed]}
          >
            <MoreIosOutlinedIcon width={24} color={MirvoColor.Black} />
          </Touchable>
        }
      >
        <CommunityDetailContainer
          onScroll={({ nativeEvent }) => setIsAtTop(nativeEvent.contentOffset.y <= 0)}
        />
      </Stack.View>
    </CommonSafeAreaView>
  );
}

/** One post of the community. */
export function CommunityDetailScreenWithProvider() {
  const { postId, categoryId, includeRecommended } = useParams<CommunityDetailTarget>();
  return (
    <SimpleBottomSheetProvider>
      <CommunityDetailProvider
        // A link without a post finds none.
        postId={Number(postId)}
        categoryId={Number(categoryId)}
        includeRecommended={includeRecommended}
      >
        <CommunityDetailScreen />
      </CommunityDetailProvider>
    </SimpleBottomSheetProvider>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderColor: 'transparent' },
  scrolled: { borderColor: MirvoColor.BlackOp05 },
  more: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.2 },
});
