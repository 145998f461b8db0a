import { useNavigation } from 'expo-router';
import { useAtom } from 'jotai';
import { StyleSheet } from 'react-native';

import { safeRouter } from '@/core/navigation/safeRouter';
import { readId, readRoute } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { galleryAtoms } from '@/core/photo/galleryAtoms';
import { sleep } from '@/core/sleep';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { MirvoColor } from '@/ui/tokens/colors';

import { useDraft } from '../useDraft';
import { GalleryView } from './GalleryView';
import { useLimitToast } from './useLimitToast';

/** The opener reads the selection before its screen shows again. */
const HANDOVER_MS = 100;

const leave = () => {
  safeRouter.back();
  return true;
};

/** Lets another screen have photos; they go both ways through `galleryAtoms`. */
export function GalleryScreen() {
  const { limit = 1, returnTo } = useScreenParams({ limit: readId, returnTo: readRoute });
  const [{ selectedAssets }, setHandedOver] = useAtom(galleryAtoms.create);
  const [assets, setAssets] = useDraft(selectedAssets);
  const showLimit = useLimitToast();
  const navigation = useNavigation();
  useFocusedBackHandler(leave);

  const handleCompletedPress = async () => {
    setHandedOver({ selectedAssets: assets });
    await sleep(HANDOVER_MS);
    // After a second press the opener is in front, which must stay with what was written there.
    if (!navigation.isFocused()) return;
    if (returnTo) safeRouter.dismissTo({ pathname: returnTo });
    else if (safeRouter.canGoBack()) safeRouter.back();
  };

  return (
    <CommonSafeAreaView edges={['top']} style={styles.screen}>
      <GalleryView
        assets={assets}
        setAssets={setAssets}
        limit={limit}
        onLimitReached={limit > 1 ? showLimit : undefined}
        useSelectedAssetsView={false}
        useCancelButton
        onCompletedPress={handleCompletedPress}
      />
    </CommonSafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: MirvoColor.White } });
