import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import { useStationRefreshOnFocus } from '../../lists/useStationRefreshOnFocus';
import { showAllButtonThreshold } from '../../lists/stationItem';
import { useSendLikeList } from '../../lists/useSendLikeList';
import { useSendRatingList } from '../../lists/useSendRatingList';
import { useSentLikeActions } from '../actions/useSentLikeActions';
import { useSentUpActions } from '../actions/useSentUpActions';
import { openRatingTab } from '../parts/openRatingTab';
import { StationPage } from '../parts/StationPage';
import { StationSectionFooter } from '../parts/StationSectionFooter';
import { StationSectionHeader } from '../parts/StationSectionHeader';
import { StationSkeleton } from '../parts/StationSkeleton';
import { StationSendLikeItem } from '../rows/StationSendLikeItem';
import { StationSendRatingItem } from '../rows/StationSendRatingItem';

/** Everything that the user has sent. */
export function StationSentTabScreen() {
  const { t } = useTranslation();
  const ups = useSendRatingList();
  const likes = useSendLikeList();
  const upActions = useSentUpActions(ups.refetch);
  const likeActions = useSentLikeActions(likes.refetch);
  useStationRefreshOnFocus(['StationSendRating', 'StationSendLike']);

  return (
    <StationPage
      queries={[ups.query, likes.query]}
      skeleton={<StationSkeleton hasSectionTitle />}
      refresh={() => Promise.all([ups.refetch(), likes.refetch()])}
      emptyDescription={t('새로운 친구들을 찾아보세요.t')}
      sections={[
        {
          visible: ups.items.length > 0,
          stickyHeader: <StationSectionHeader title={t('내가 관심있는 친구.t')} />,
          content: (
            <>
              {ups.items.map((item) => (
                <StationSendRatingItem key={item.profileId} item={item} {...upActions} />
              ))}
              {ups.maxCount >= showAllButtonThreshold ? (
                <StationSectionFooter
                  label={t('모두 보기.t')}
                  onPress={() => safeRouter.navigate(ScreenName.StationSentUpScreen)}
                />
              ) : (
                <StationSectionFooter
                  label={t('새로운 친구들을 찾아보세요.t')}
                  onPress={openRatingTab}
                />
              )}
            </>
          ),
        },
        {
          visible: likes.items.length > 0,
          stickyHeader: <StationSectionHeader title={t('보낸 친구 신청.t')} />,
          content: (
            <>
              {likes.items.map((item) => (
                <StationSendLikeItem key={item.profileId} item={item} {...likeActions} />
              ))}
              {likes.items.length >= showAllButtonThreshold && (
                <StationSectionFooter
                  label={t('모두 보기.t')}
                  onPress={() => safeRouter.navigate(ScreenName.StationSentFriendsScreen)}
                />
              )}
            </>
          ),
        },
      ]}
    />
  );
}
