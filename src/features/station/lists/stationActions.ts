import type { ApiClient } from '@/core/api';

import type { StationItem } from './stationItem';

type Action = (apiClient: ApiClient, item: StationItem) => Promise<void>;

export const acceptReceiveLike: Action = async (apiClient, item) => {
  await apiClient.relation.postLikeAccept({
    targetProfileId: item.profileId,
    category: item.hasReceivedSpecialLike ? 'special_like' : 'like',
    path: 'received_like',
  });
};

/** A row without a like or rating of its own has nothing on the server that could go. */
const remove = async (
  deed: { id: number } | undefined,
  call: (deed: { id: number }) => Promise<unknown>,
) => {
  if (deed) await call({ id: deed.id });
};

export const deleteReceiveLike: Action = ({ relation }, { originData }) =>
  remove(originData.likes?.[0], relation.deleteStationReceiveLike);

export const deleteReceiveRating: Action = ({ relation }, { originData }) =>
  remove(originData.ratings?.[0], relation.deleteStationReceiveRating);

export const deleteSendLike: Action = ({ relation }, { originData }) =>
  remove(originData.likes?.[0], relation.deleteStationSendLike);

export const deleteSendRating: Action = ({ relation }, { originData }) =>
  remove(originData.ratings?.[0], relation.deleteStationSendRating);
