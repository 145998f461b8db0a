import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import { useUserConnectingInformation } from '@/people/cards/useUserConnectingInformation';

import { resolveLikeSource } from '../../deeds/resolveLikeSource';
import { useStationRefreshOnFocus } from '../../lists/useStationRefreshOnFocus';
import { showAllButtonThreshold } from '../../lists/stationItem';
import type { ProfileViewList } from '../../lists/stationItem';
import { useProfileViewList } from '../../lists/useProfileViewList';
import { useReceiveLikeList } from '../../lists/useReceiveLikeList';
import { useReceiveRatingList } from '../../lists/useReceiveRatingList';
import { useReceivedLikeActions } from '../actions/useReceivedLikeActions';
import { useReceivedUpActions } from '../actions/useReceivedUpActions';
import { StationPage } from '../parts/StationPage';
import { StationSectionFooter } from '../parts/StationSectionFooter';
import { StationSectionHeader } from '../parts/StationSectionHeader';
import { StationSkeleton } from '../parts/StationSkeleton';
import { StationReceiveLikeItem } from '../rows/StationReceiveLikeItem';
import { StationReceiveRatingItem } from '../rows/StationReceiveRatingItem';
import { StationProfileCardSwap } from './StationProfileCardSwap';
import { StationProfileViewSection } from './StationProfileViewSection';

/** Everything that has come from others. */
export function StationReceivedTabScreen() {
  const { t } = useTranslation();
  const isMan = useSession().gender === 'M';
  const likes = useReceiveLikeList();
  const ups = useReceiveRatingList();
  const viewList = useProfileViewList({ enabled: isMan });
  const { data: views } = viewList;
  const likeActions = useReceivedLikeActions(likes.refetch, resolveLikeSource);
  const upActions = useReceivedUpActions(ups.refetch);
  useStationRefreshOnFocus(['StationReceiveLike', 'StationReceiveRating', 'StationProfileView']);

  useEffect(() => userEvent.log('enter_station_page', {}), []);

  const [firstLike, ...otherLikes] = likes.items;
  return (
    <StationPage
      queries={[likes.query, ups.query]}
      skeleton={<StationSkeleton hasSectionTitle hasProfileCard />}
      refresh={() => Promise.all([likes.refetch(), ups.refetch(), isMan && viewList.refetch()])}
      emptyDescription={t('친구 신청 등의 관심 표현이 표시됩니다\n먼저 관심을 표현해보세요.t')}
      sections={[
        {
          visible: firstLike !== undefined,
          content: (
            <>
              {firstLike && <StationProfileCardSwap item={firstLike} {...likeActions} />}
              {otherLikes.map((item) => (
                <StationReceiveLikeItem key={item.profileId} item={item} {...likeActions} />
              ))}
              {likes.items.length >= showAllButtonThreshold && (
                <StationSectionFooter
                  label={t('모두 보기.t')}
                  onPress={() => safeRouter.navigate(ScreenName.StationReceivedFriendsScreen)}
                />
              )}
            </>
          ),
        },
        {
          visible: Boolean(views),
          stickyHeader: <StationSectionHeader title={t('나를 조회한 친구.t')} />,
          content: <View style={styles.views}>{views && <Visitors views={views} />}</View>,
        },
        {
          visible: ups.items.length > 0,
          stickyHeader: <StationSectionHeader title={t('내게 관심있는 친구.t')} />,
          content: (
            <>
              {ups.items.map((item) => (
                <StationReceiveRatingItem key={item.profileId} item={item} {...upActions} />
              ))}
              {ups.items.length >= showAllButtonThreshold && (
                <StationSectionFooter
                  label={t('모두 보기.t')}
                  onPress={() => safeRouter.navigate(ScreenName.StationReceivedUpScreen)}
                />
              )}
            </>
          ),
        },
      ]}
    />
  );
}

function Visitors({ views: { data, meta } }: { views: ProfileViewList }) {
  const { t } = useTranslation();
  const latest = data[0];
  const { isConnecting } = useUserConnectingInformation({
    relation: latest?.relation?.relation,
    lastActivityAt: latest?.user.lastActivityAt,
    connectingLteStandardSeconds: latest?.profile.tagStandards?.connecting?.lteStandardSeconds,
  });
  return (
    <StationProfileViewSection
      isConnecting={isConnecting}
      profileImage={latest?.convertedItem.profileImageUrl ?? ''}
      title={latest?.profile.nickname ?? ''}
      othersCount={(meta?.profileViewCount ?? 0) - 1}
      description={t('조회한 친구를 확인해보세요.t')}
      onPress={() => safeRouter.navigate(ScreenName.StationProfileViewScreen)}
    />
  );
}

const styles = StyleSheet.create({ views: { paddingTop: 10, paddingBottom: 18 } });
