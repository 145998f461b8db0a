import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { readId, type RouteParams } from '@/core/navigation/routeParams';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { Stack } from '@/ui/components/Stack';
import { Touchable } from '@/ui/components/Touchable';
import { MoreIosOutlinedIcon } from '@/ui/icons';
import { SimpleBottomSheetProvider } from '@/ui/sheets';
import { withRouteParams } from '@/ui/navigation/withRouteParams';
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

function readTarget(params: RouteParams): CommunityDetailTarget | undefined {
  const postId = readId(params.postId);
  if (postId === undefined) return undefined;
  const includeRecommended = params.includeRecommended !== 'false';
  return { postId, categoryId: Number(params.categoryId), includeRecommended };
}

/** One post of the community. */
export const CommunityDetailScreenWithProvider = withRouteParams(readTarget, (target) => (
  <SimpleBottomSheetProvider>
    <CommunityDetailProvider {...target}>
      <CommunityDetailScreen />
    </CommunityDetailProvider>
  </SimpleBottomSheetProvider>
));

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderColor: 'transparent' },
  scrolled: { borderColor: MirvoColor.BlackOp05 },
  more: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.2 },
});
