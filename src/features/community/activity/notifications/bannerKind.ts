/** Which of the two switches keeps the community's notifications from the user. */
export type BannerKind = 'none' | 'devicePermission' | 'appSetting';

type Switches = {
  /** Nothing while it isn't known. */
  isPermitted: boolean | undefined;
  communityActivity: boolean | undefined;
};

export function findBannerKind({ isPermitted, communityActivity }: Switches): BannerKind {
  if (isPermitted === false) return 'devicePermission';
  return communityActivity === false ? 'appSetting' : 'none';
}
