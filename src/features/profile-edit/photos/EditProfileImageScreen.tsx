import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { StackNavigationHeader } from '@/ui/components/StackNavigationHeader';
import { TextButton } from '@/ui/components/TextButton';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { LoadingModal } from '@/ui/overlays/LoadingModal';
import { MirvoColor } from '@/ui/tokens/colors';
import { textStyles } from '@/ui/tokens/textStyles';

import { useDraft } from '../useDraft';
import { ProfileImageGallery } from './ProfileImageGallery';
import { useProfileImage } from './useProfileImage';
import { useStoredPhotos } from './useStoredPhotos';

/** Rearranges, replaces and adds the photos of the user's own profile. */
export function EditProfileImageScreen() {
  const { t } = useTranslation();
  const { storedPhotos: originAssets, isLoading: isLoadingPhotos } = useStoredPhotos();
  const [isSent, setIsSent] = useState(false);
  const [assets, setAssets] = useDraft(originAssets, { isHeld: isSent });
  const { update, isLoading, onSuccess } = useProfileImage({ assets, originAssets });

  const whenInFront = useWhenInFront();
  const leave = useEffectEvent(() => whenInFront(() => safeRouter.back()));
  useEffect(() => {
    if (onSuccess) leave();
  }, [onSuccess]);

  const save = () => {
    setIsSent(true);
    // The user has been told of a failure by then.
    update().catch(() => undefined);
  };

  const isDisabled = isLoadingPhotos || assets.length === 0;
  const doneColor = isDisabled ? MirvoColor.Gray400 : MirvoColor.MirvoPurple;
  return (
    <View style={styles.screen}>
      <StackNavigationHeader
        title={t('사진 수정.t')}
        style={styles.header}
        LeftComponent={
          <TextButton textStyle={textStyles.bigBody3M} onPress={() => safeRouter.back()}>
            {t('취소.t')}
          </TextButton>
        }
        RightComponent={
          <TextButton
            disabled={isDisabled}
            textStyle={[textStyles.bigBody3M, { color: doneColor }]}
            onPress={save}
          >
            {t('완료.t')}
          </TextButton>
        }
      />
      <ProfileImageGallery assets={assets} setAssets={setAssets} preventDeleteFirstImage />
      <LoadingModal visible={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
  header: { zIndex: 1, backgroundColor: MirvoColor.PureWhite },
});
