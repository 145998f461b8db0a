import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';

import { useReceiveLikeMoreList } from '../../lists/useReceiveLikeMoreList';
import { useReceiveRatingMoreList } from '../../lists/useReceiveRatingMoreList';
import { useSendLikeMoreList } from '../../lists/useSendLikeMoreList';
import { useSendRatingMoreList } from '../../lists/useSendRatingMoreList';
import { useReceivedLikeActions } from '../actions/useReceivedLikeActions';
import { useReceivedUpActions } from '../actions/useReceivedUpActions';
import { useSentLikeActions } from '../actions/useSentLikeActions';
import { useSentUpActions } from '../actions/useSentUpActions';
import { StationReceiveLikeItem } from '../rows/StationReceiveLikeItem';
import { StationReceiveRatingItem } from '../rows/StationReceiveRatingItem';
import { StationSendLikeItem } from '../rows/StationSendLikeItem';
import { StationSendRatingItem } from '../rows/StationSendRatingItem';
import { StationMoreListScreen } from './StationMoreListScreen';

/** Everybody who likes the user. */
export function StationReceivedFriendsScreen() {
  const { t } = useTranslation();
  const list = useReceiveLikeMoreList();
  const actions = useReceivedLikeActions();
  return (
    <Stack.View backButtonType="back" title={t('받은 친구 신청.t')}>
      <StationMoreListScreen
        {...list}
        emptyDescription={t('받은 친구 신청을 모두 확인했어요\n새로운 친구들을 찾아보세요.t')}
        renderItem={(item) => <StationReceiveLikeItem item={item} {...actions} />}
      />
    </Stack.View>
  );
}

/** Everybody whom the user has sent a like. */
export function StationSentFriendsScreen() {
  const { t } = useTranslation();
  const list = useSendLikeMoreList();
  const actions = useSentLikeActions();
  return (
    <Stack.View backButtonType="back" title={t('보낸 친구 신청.t')}>
      <StationMoreListScreen
        {...list}
        emptyDescription={t('보낸 친구 신청이 없어요\n새로운 친구들을 찾아보세요.t')}
        renderItem={(item) => <StationSendLikeItem item={item} {...actions} />}
      />
    </Stack.View>
  );
}

/** Everybody who has rated the user up. */
export function StationReceivedUpScreen() {
  const { t } = useTranslation();
  const list = useReceiveRatingMoreList();
  const actions = useReceivedUpActions();
  return (
    <Stack.View backButtonType="back" title={t('내게 관심있는 친구.t')}>
      <StationMoreListScreen
        {...list}
        emptyDescription={t('내게 관심있는 친구를 모두 확인했어요\n새로운 친구들을 찾아보세요.t')}
        renderItem={(item) => <StationReceiveRatingItem item={item} {...actions} />}
      />
    </Stack.View>
  );
}

/** Everybody whom the user has rated up. */
export function StationSentUpScreen() {
  const { t } = useTranslation();
  const list = useSendRatingMoreList();
  const actions = useSentUpActions();
  return (
    <Stack.View backButtonType="back" title={t('내가 관심있는 친구.t')}>
      <StationMoreListScreen
        {...list}
        emptyDescription={t('내가 관심있는 친구가 없어요\n새로운 친구들을 찾아보세요.t')}
        renderItem={(item) => <StationSendRatingItem item={item} {...actions} />}
      />
    </Stack.View>
  );
}
