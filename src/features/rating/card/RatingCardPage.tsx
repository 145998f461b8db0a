import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import type { MyProfileRecord } from '@/core/api/records/profile';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '@/people/cards/personCardSizes';
import { UserCard } from '@/people/cards/UserCard';
import { MirvoColor } from '@/ui/tokens/colors';
import { BasePagination } from '@/ui/components/BasePagination';
import { useIsLowWindow } from '@/ui/hooks/useIsLowWindow';

import { MatchShortFormAnswersBox } from '../boxes/MatchShortFormAnswersBox';
import { NightAndDayMatchingCardTagBox } from '../boxes/NightAndDayMatchingCardTagBox';
import { PromptAnswerBox } from '../boxes/PromptAnswerBox';
import { ProfileShortFormAnswersBox } from '../boxes/ProfileShortFormAnswersBox';
import type { PromptAnswerToggle } from '../deck/ratingDeck';
import { RatingCardPhoto } from './RatingCardPhoto';
import { RatingCardReportButton } from './RatingCardReportButton';

type RatingCardPageProps = {
  item: RatingItem;
  my: MyProfileRecord;
  /** The buttons or stars. */
  controls: ReactNode;
  /** Lies behind everything that can be read. */
  touchAreas?: ReactNode;
  textStyle?: AnimatedStyle<ViewStyle>;
  onTogglePromptAnswer: (answer: PromptAnswerToggle) => void;
  onOpenProfilePromptQnaScreen?: () => void;
  onToggleSyncTag?: () => void;
  onPressReport?: () => void;
};

/** The present page of a person's rating card. */
export function RatingCardPage({
  item,
  my,
  controls,
  touchAreas,
  textStyle,
  onTogglePromptAnswer,
  onOpenProfilePromptQnaScreen,
  onToggleSyncTag,
  onPressReport,
}: RatingCardPageProps) {
  const { currentIndex, ratingCardItems, nightAndDayQnaAnswer } = item;
  const { nickname, age, verification, distance, gender, property } = item.card.profile.profile;
  const { height } = useWindowDimensions();
  // In a browser's wide window the photo and what is to be read keep to its middle.
  const column = { width: '100%', maxWidth: height * USER_PROFILE_IMAGE_ASPECT_RATIO } as const;
  const isLow = useIsLowWindow();
  const page = ratingCardItems[currentIndex];
  const prompt = page?.prompt;
  const isFirst = currentIndex === 0;

  const promptIndex = prompt?.type === 'prompt' ? prompt.promptIndex : 0;
  const promptAnswer = prompt?.type === 'prompt' ? item.promptAnswers[promptIndex] : undefined;
  const hasAnswered = (place: number) => my.property.promptAnswers?.[place] !== undefined;

  return (
    <View style={styles.card}>
      <View style={[styles.photo, column]}>
        <RatingCardPhoto
          // The last person's photo must not stay under the next one's name.
          key={item.profileId}
          imageUri={item.profileImageUrls[page?.image.index ?? 0]}
          dimmed={prompt?.type === 'match_short_form' ? 0.6 : 1}
        />
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, textStyle]}>
        {touchAreas}
        <UserCard.BottomGradientView innerStyle={[styles.foot, isLow && styles.denseFoot, column]}>
          {isFirst && nightAndDayQnaAnswer ? (
            <NightAndDayMatchingCardTagBox nightAndDayQnaAnswer={nightAndDayQnaAnswer} />
          ) : null}
          {prompt?.type === 'match_short_form' && (
            <MatchShortFormAnswersBox
              mbti={property.mbti}
              matchShortFormAnswers={item.matchShortFormAnswers}
            />
          )}
          <View style={styles.person}>
            <UserCard.BasicInfoSection
              nickname={nickname}
              age={age}
              verification={verification}
              textVariant="bigTitleB"
            />
            <UserCard.SubInfoSection
              myGender={my.gender}
              distance={distance}
              job={property.job}
              geolocation={property.geolocation}
              isLocationVisible={property.isLocationVisible}
              dotSize={3}
              textVariant="bigBody1B"
            />
          </View>
          {isFirst && (
            <UserCard.SyncQuestionTagSection
              size={isLow ? 'small' : 'medium'}
              syncAnswers={item.syncAnswers}
              mbti={property.mbti}
              collapsible
              isExpandedSyncTag={item.isExpandedSyncTag}
              onToggleSyncTag={onToggleSyncTag}
            />
          )}
          {prompt?.type === 'prompt' && promptAnswer && (
            <PromptAnswerBox
              promptAnswer={promptAnswer}
              isShowAnswer={hasAnswered(promptIndex)}
              isDisabledAnswer={promptIndex > 0 && !hasAnswered(promptIndex - 1)}
              isOpenPromptAnswer={prompt.isOpenPromptAnswer}
              onTogglePromptAnswer={onTogglePromptAnswer}
              onOpenProfilePromptQnaScreen={onOpenProfilePromptQnaScreen}
            />
          )}
          {prompt?.type === 'profile_short_form' && (
            <ProfileShortFormAnswersBox
              gender={gender}
              height={property.height}
              lifestyles={property.lifestyles}
              profileShortFormAnswers={item.profileShortFormAnswers}
            />
          )}
          <View style={[styles.controls, isLow && styles.closeControls]}>{controls}</View>
          {currentIndex >= ratingCardItems.length - 1 && (
            <RatingCardReportButton onPress={onPressReport} />
          )}
          <BasePagination length={ratingCardItems.length} index={currentIndex} />
        </UserCard.BottomGradientView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, backgroundColor: MirvoColor.PureBlack },
  photo: { flex: 1, alignSelf: 'center' },
  foot: {
    alignSelf: 'center',
    gap: 12,
    paddingTop: 48,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  denseFoot: { gap: 8 },
  person: { gap: 4, pointerEvents: 'none' },
  controls: { marginTop: 8, pointerEvents: 'box-none' },
  closeControls: { marginTop: 0 },
});
