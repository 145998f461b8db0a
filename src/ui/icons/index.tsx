/*
 * Builds ready-made components from the names in the icon table and the illustration table, so
 * that callers import a component instead of passing a name. Two factories do the work: one closes
 * over an icon name and renders `Icon`, the other closes over an illustration type and renders
 * `Illustration`. Both give their components the same props type, so the two kinds can stand in
 * for each other in markup. The last two exports are imported PNG assets rather than components.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import communityOnboarding from '@/assets/png/community_onboarding.png';
import communityOnboardingJa from '@/assets/png/community_onboarding_ja.png';
import { Illustration, type IllustrationType } from '@/ui/illustrations';

import { Icon } from './Icon';
import type { IconName } from './iconTable';

/**
 * Pictures accept these props too, but read only `width`, `height` and `style`; a `color` or
 * `fill` given to one compiles and has no effect.
 */
type NamedIconProps = {
  width?: number;
  height?: number;
  color?: string;
  /** The same as `color`, for filled icons. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
};

const icon = (name: IconName) =>
  function NamedIcon({ width, height, color, fill, style }: NamedIconProps) {
    // An icon has a single size, so `width` wins and `height` counts only when `width` is missing:
    // 16 by 24 gives size 16.
    return <Icon name={name} size={width ?? height} color={color ?? fill} style={style} />;
  };

/** Pictures keep their own colours. */
const picture = (type: IllustrationType) =>
  function NamedPicture({ width, height, style }: NamedIconProps) {
    return <Illustration type={type} width={width} height={height} style={style} />;
  };

/**
 * The factories run once, at module load. Calling one during a render would make a new component
 * type each time, and React would remount it.
 */
export const AngleDown16Icon = icon('IcAngleRegularDown16');
export const CloseOutlinedIcon = icon('CloseOutlined');
export const CommunityHangoutIcon = icon('CommunityHangout');
export const CommunityLocationIcon = icon('CommunityLocation');
export const CommunityPostIcon = icon('CommunityPost');
export const CommunitySendArrowIcon = icon('CommunitySendArrow');
export const CornerMarkIcon = icon('CornerMark');
export const DotdotdotCircleIcon = icon('DotdotdotCircle');
export const GalleryIcon = icon('Gallery');
export const MeetIcon = icon('Meet');
export const MoreIosOutlinedIcon = icon('MoreIosOutlined');
export const NotiBellOutlineIcon = icon('NotiBellOutline');
export const PencilIcon = icon('Pencil');
export const ProfileLockIcon = icon('ProfileLock');
export const RatingDownFilledIcon = icon('RatingDownFilled');
export const RatingDownIcon = icon('RatingDown');
export const RatingUpFilledIcon = icon('RatingUpFilled');
export const RatingUpIcon = icon('RatingUp');
export const ReloadArrowIcon = icon('ReloadArrow');
export const ReplyThreadIcon = icon('ReplyThread');
export const RightThinOutlinedIcon = icon('RightThinOutlined');
export const ScrollTopBtnIcon = icon('ScrollTopBtn');
export const SparkFilledIcon = icon('SparkFilled');
export const UploadOutlinedIcon = icon('UploadOutlined');

export const AnonymousProfileFIcon = picture('AnonymousProfileF');
export const AnonymousProfileMIcon = picture('AnonymousProfileM');
export const BestBadgeIcon = picture('BestBadge');
export const CommunityNotificationGuideIcon = picture('CommunityNotificationGuide');
export const GrayFaceLesserPandaIcon = picture('GrayFaceLesserPanda');
export const GraySurprisedFaceLesserPandaIcon = picture('GraySurprisedFaceLesserPanda');
export const ImagePlaceholderIcon = picture('ImagePlaceholder');
export const MeJpIcon = picture('MeJp');
export const MeKrIcon = picture('MeKr');
export const BdsmBannerImage = picture('BdsmBanner');

export const CommunityOnboardingImage = communityOnboarding;
export const CommunityOnboardingImageJa = communityOnboardingJa;
