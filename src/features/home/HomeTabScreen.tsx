import { StyleSheet, useWindowDimensions } from 'react-native';
import { useTranslation } from 'react-i18next';

import launchPicture from '@/assets/png/mirvo_jp_launching_banner.png';
import { useUrl } from '@/core/config/useUrl';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { QueryView } from '@/ui/components/QueryView';
import { useSetting } from '@/ui/hooks/useSetting';
import { getSideSpace } from '@/people/cards/getSideSpace';

import { RecommendationList } from './deck/RecommendationList';
import { ImageBanner } from './ImageBanner';
import { ProfileRecommendView } from './ProfileRecommendView';

/** The picture has words on it up to its edges: on small phones it shrinks instead of losing them. */
const BANNER_HEIGHT = 110;
const BANNER_SHAPE = 1053 / 330;

function LaunchBanner() {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const paddingHorizontal = getSideSpace(12);
  const { external } = useUrl();
  const openStory = () =>
    safeRouter.navigate({
      pathname: ScreenName.CommonWebViewScreen,
      params: { uri: external.developerStory, showProgress: 'true' },
    });
  return (
    <ImageBanner
      items={[{ image: launchPicture, label: t('개발자 이야기.t'), onPress: openStory }]}
      height={Math.min(BANNER_HEIGHT, (width - 2 * paddingHorizontal) / BANNER_SHAPE)}
      paddingHorizontal={paddingHorizontal}
      containerStyle={styles.banner}
    />
  );
}

/** What a member sees first: the people of the day. */
export function HomeTabScreen() {
  const { settingQuery } = useSetting();
  return (
    <QueryView query={settingQuery}>
      {({ isIntroduceActive }) =>
        isIntroduceActive ? (
          <RecommendationList bannerComponent={<CountryVariant JP={<LaunchBanner />} />} />
        ) : (
          <ProfileRecommendView />
        )
      }
    </QueryView>
  );
}

const styles = StyleSheet.create({ banner: { marginBottom: 16 } });
