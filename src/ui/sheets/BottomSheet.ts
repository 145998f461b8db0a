import { ExploreTagReviewComponent } from '@/ui/components/ExploreTagReviewComponent';

import { GraphicComponent } from './bodies/GraphicComponent';
import { ImageComponent } from './bodies/ImageComponent';
import { NearbyMessageComponent } from './bodies/NearbyMessageComponent';
import { PointButton } from './bodies/PointButton';
import { ProfileComponent } from './bodies/ProfileComponent';
import { SendLikeButtonGroup } from './bodies/SendLikeButtonGroup';
import { SpecialLikeMessageInput } from './bodies/SpecialLikeMessageInput';

/** Ready-made contents for a sheet's slots. */
export const BottomSheet = {
  Profile: ProfileComponent,
  Image: ImageComponent,
  Graphic: GraphicComponent,
  PointButton,
  NearbyMessage: NearbyMessageComponent,
  ExploreTagReview: ExploreTagReviewComponent,
  SendLikeButtonGroup,
  SpecialLikeMessageInput,
};
