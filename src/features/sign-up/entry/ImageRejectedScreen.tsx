import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUrl } from '@/core/config/useUrl';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session';
import { deviceLinking } from '@/platform/linking';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MissingScreen } from '@/ui/components/MissingView';
import { Typography } from '@/ui/components/Typography';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { Illustration } from '@/ui/illustrations';
import { MirvoColor } from '@/ui/tokens/colors';
import { Size } from '@/ui/tokens/sizes';

const stay = () => true;

/** For those whose sign-up is in review; to others the address says nothing. */
export const ImageRejectedScreen = () =>
  useSession().userState === 'review' ? <ImageRejection /> : <MissingScreen />;

/** Why the photos of a sign-up were refused; the way on is to change them. */
function ImageRejection() {
  const { t } = useTranslation();
  const { description } = useScreenParams({ description: readText });
  const { external } = useUrl();
  const { top, bottom } = useSafeAreaInsets();
  useFocusedBackHandler(stay);

  const editProfile = () =>
    safeRouter.replace({
      pathname: ScreenName.MyPageProfileEditScreen,
      params: { isRejected: 'true' },
    });

  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top + Size.Navigation.HeaderHeight, paddingBottom: bottom + 8 },
      ]}
    >
      <ScrollView contentContainerStyle={styles.reason}>
        <Illustration type="GrayCryingLesserPanda" width={100} />
        <Typography variant="titleB" align="center" role="heading">
          {t('가입이 반려되었어요.t')}
        </Typography>
        {description ? (
          <Typography variant="body3M" color="gray-600" align="center">
            {description}
          </Typography>
        ) : null}
      </ScrollView>
      <View style={styles.buttons}>
        <MirvoButton size="large" onPress={editProfile}>
          {t('프로필 수정.t')}
        </MirvoButton>
        <MirvoButton
          type="text"
          size="large"
          onPress={() => deviceLinking.openUrl(external.profileGuideline)}
        >
          {t('프로필 가이드라인.t')}
        </MirvoButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: MirvoColor.White },
  reason: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 24 },
  buttons: { gap: 4, paddingHorizontal: 16 },
});
