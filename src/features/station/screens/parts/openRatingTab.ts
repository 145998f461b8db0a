import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

/** Where there are always new people to find. */
export const openRatingTab = () => safeRouter.navigate(ScreenName.RatingTabScreen);
