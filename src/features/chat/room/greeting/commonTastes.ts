/** What each of the two has chosen, as keywords. */
export type TastePair = { me: readonly string[]; user: readonly string[] };

const findCommon = ({ me, user }: TastePair) => me.filter((keyword) => user.includes(keyword));

/**
 * What the partner likes and dislikes, as far as it is a reason to talk: best what the two have in common,
 * else all that the partner likes.
 */
export function chooseTastes(interests: TastePair, avoids: TastePair) {
  const commonLikes = findCommon(interests);
  const dislikes = findCommon(avoids);
  if (commonLikes.length > 0) return { likes: commonLikes, areLikesCommon: true, dislikes };
  return {
    likes: dislikes.length > 0 ? [] : interests.user,
    areLikesCommon: false,
    dislikes,
  };
}
