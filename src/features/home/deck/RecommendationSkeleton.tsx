import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { UserCard } from '@/people/cards/UserCard';

type RecommendationSkeletonProps = {
  height: number;
  borderRadius: number;
  containerStyle?: StyleProp<ViewStyle>;
  skeletonStyle?: StyleProp<ViewStyle>;
};

export const RecommendationSkeleton = ({
  height,
  borderRadius,
  containerStyle,
  skeletonStyle,
}: RecommendationSkeletonProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={containerStyle}>
    {[0, 1].map((place) => (
      <UserCard.Skeleton
        key={place}
        height={height}
        borderRadius={borderRadius}
        containerStyle={skeletonStyle}
      />
    ))}
  </ScrollView>
);
