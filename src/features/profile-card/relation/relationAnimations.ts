import addFriend from '@/assets/animations/relation-add-friend.json';
import congrats from '@/assets/animations/relation-congrats.json';
import highfive from '@/assets/animations/relation-high-five.json';
import ratingUp from '@/assets/animations/relation-rating-up.json';
import spark from '@/assets/animations/relation-spark.json';
import star from '@/assets/animations/relation-star.json';
import type { AnimationData } from '@/platform/animation/types';

export const relationAnimations = {
  AddFriend: addFriend,
  Congrats: congrats,
  Highfive: highfive,
  RatingUp: ratingUp,
  Spark: spark,
  Star: star,
} satisfies Record<string, AnimationData>;

export type RelationAnimation = keyof typeof relationAnimations;
