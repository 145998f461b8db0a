import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { calculateDateDifferenceFromNow } from '@/core/dates/relativeTime';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { sleep } from '@/core/sleep';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';
import { Illustration } from '@/ui/illustrations';
import { useBottomSheet } from '@/ui/sheets';
import { MirvoColor } from '@/ui/tokens/colors';

const OPENING_DELAY = 1500;
/** In practice once on a device. */
const DAYS_BETWEEN = 9999;

async function isDue() {
  const shownAt = await getStoredString(storeKey.communityOpenBetaBottomSheetShown);
  return !shownAt || calculateDateDifferenceFromNow(shownAt) > DAYS_BETWEEN;
}

/** Announces the community to who hasn't heard of it yet. */
export function useOpenBetaBottomSheet({ enabled = true }: { enabled?: boolean }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { open } = useBottomSheet();
  const hasRun = useRef(false);

  const announce = useEffectEvent(async () => {
    if (!(await isDue())) return;
    await sleep(OPENING_DELAY);
    const isShown = open({
      handleStyle: styles.handle,
      handleIndicatorStyle: { backgroundColor: MirvoColor.BlackOp07 },
      TitleComponent: (
        <View style={styles.picture}>
          <Illustration type="CommunityOpenBeta" width={width} height={220} />
        </View>
      ),
      title: t('익명 커뮤니티 베타버전 공개!.t'),
      description: t('친구한테도 못하는 이야기, 자유롭게 해보세요.t'),
      primaryButton: {
        label: t('바로가기.t'),
        onPress: () => {
          safeRouter.navigate(ScreenName.CommunityMainScreen);
          return true;
        },
      },
      secondaryButton: { label: t('다음에 볼게요.t'), onPress: () => true },
      preventClosingUnlessClickButton: true,
    });
    if (!isShown) return;
    await setStoredString(storeKey.communityOpenBetaBottomSheetShown, new Date().toISOString());
  });

  useEffect(() => {
    if (!enabled || hasRun.current) return;
    hasRun.current = true;
    // A device that can't remember is told again at the next start.
    announce().catch(() => undefined);
  }, [enabled]);
}

const GROUND = '#F4F4F8';

const styles = StyleSheet.create({
  handle: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: GROUND },
  picture: { marginTop: -16, marginBottom: 12, backgroundColor: GROUND },
});
