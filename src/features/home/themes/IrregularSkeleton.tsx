import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { UserCard } from '@/people/cards/UserCard';

type IrregularSkeletonProps = {
  height: number;
  borderRadius: number;
  containerStyle?: StyleProp<ViewStyle>;
  skeletonStyle?: StyleProp<ViewStyle>;
};

export const IrregularSkeleton = ({
  height,
  borderRadius,
  containerStyle,
  skeletonStyle,
}: IrregularSkeletonProps) => {
  const card = (
    <UserCard.Skeleton height={height} borderRadius={borderRadius} containerStyle={skeletonStyle} />
  );
  return (
    <View style={[styles.row, containerStyle]}>
      {card}
      {card}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
