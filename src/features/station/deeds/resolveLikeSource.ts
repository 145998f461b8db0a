import { ProfileViewContext } from '../lists/stationItem';
import type { StationItem } from '../lists/stationItem';

const visitPaths: readonly string[] = Object.values(ProfileViewContext);

/** Whether a received like began with a look at who had seen one's profile, as analytics name it. */
export function resolveLikeSource({ profileId, originData }: StationItem): string {
  const like = originData.relation?.data?.likes?.find((each) => each.profileId === profileId);
  return like?.path && visitPaths.includes(like.path) ? like.path : 'received_like';
}
