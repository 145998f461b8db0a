import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSession } from '@/core/session';

import type { FullUserCardItem } from './fullUserCardItemAdapter';
import { UserCard } from './UserCard';

export type FullUserCardProps = {
  cardItem: FullUserCardItem;
  height: number;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onPressCard?: () => void;
  onPressPass?: () => void;
  onPressLike?: () => void;
  onPressSpark?: () => void;
};

/** A person over the whole width, with all that can be done about them. */
export function FullUserCard({
  cardItem,
  height,
  borderRadius,
  containerStyle,
  onPressCard,
  onPressPass,
  onPressLike,
  onPressSpark,
}: FullUserCardProps) {
  const { gender } = useSession();
  const { nickname = '', images, tagStandards } = cardItem;
  return (
    <UserCard.BgImageView
      label={nickname}
      uri={images[0]?.path}
      height={height}
      borderRadius={borderRadius}
      containerStyle={containerStyle}
      onPress={() => onPressCard?.()}
    >
      <UserCard.BottomGradientView
        colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)']}
        innerStyle={styles.foot}
      >
        <UserCard.ConnectionTagSection
          relation={cardItem.relation}
          lastActivityAt={cardItem.lastActivityAt}
          connectingLteStandardSeconds={tagStandards?.connecting?.lteStandardSeconds}
          containerStyle={styles.connection}
        />
        <UserCard.BasicInfoSection
          nickname={nickname}
          isNamedByButton
          age={cardItem.age}
          verification={cardItem.verification}
          textVariant="titleB"
          containerStyle={styles.name}
        />
        {gender !== undefined && (
          <UserCard.SubInfoSection
            myGender={gender}
            distance={cardItem.distance}
            job={cardItem.job}
            geolocation={cardItem.geolocation}
            isLocationVisible={cardItem.isLocationVisible}
            textVariant="body2Sb"
            containerStyle={styles.facts}
          />
        )}
        <UserCard.SyncQuestionTagSection
          size="small"
          mbti={cardItem.mbti}
          syncAnswers={cardItem.syncAnswers}
          containerStyle={styles.tags}
        />
        <View style={styles.buttons}>
          <UserCard.PassActionButton onPress={() => onPressPass?.()} containerStyle={styles.pass} />
          <UserCard.LikeActionButton type="left" onPress={() => onPressLike?.()} />
          <UserCard.SparkActionButton type="right" onPress={() => onPressSpark?.()} />
        </View>
      </UserCard.BottomGradientView>
    </UserCard.BgImageView>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: 16 },
  connection: { marginBottom: 8 },
  name: { marginBottom: 4 },
  facts: { marginBottom: 8 },
  tags: { marginBottom: 2 },
  buttons: { flexDirection: 'row', marginTop: 8, marginBottom: 16, pointerEvents: 'box-none' },
  pass: { marginRight: 16 },
});
