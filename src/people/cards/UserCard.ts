import {
  UserCardAcceptActionButton,
  UserCardLikeActionButton,
  UserCardPassActionButton,
  UserCardSparkActionButton,
} from './UserCardActionButtons';
import { UserCardBasicInfoSection } from './UserCardBasicInfoSection';
import { UserCardBgImageView } from './UserCardBgImageView';
import { UserCardBottomGradientView } from './UserCardBottomGradientView';
import { UserCardConnectionTagSection } from './UserCardConnectionTagSection';
import { UserCardRemovableWrapper } from './UserCardRemovableWrapper';
import { UserCardSkeleton } from './UserCardSkeleton';
import { UserCardSubInfoSection } from './UserCardSubInfoSection';
import { UserCardSyncQuestionTagSection } from './UserCardSyncQuestionTagSection';

/** What every card of a person is put together from. */
export const UserCard = {
  RemovableWrapper: UserCardRemovableWrapper,
  BgImageView: UserCardBgImageView,
  BottomGradientView: UserCardBottomGradientView,
  BasicInfoSection: UserCardBasicInfoSection,
  SubInfoSection: UserCardSubInfoSection,
  SyncQuestionTagSection: UserCardSyncQuestionTagSection,
  Skeleton: UserCardSkeleton,
  ConnectionTagSection: UserCardConnectionTagSection,
  PassActionButton: UserCardPassActionButton,
  AcceptActionButton: UserCardAcceptActionButton,
  LikeActionButton: UserCardLikeActionButton,
  SparkActionButton: UserCardSparkActionButton,
};
