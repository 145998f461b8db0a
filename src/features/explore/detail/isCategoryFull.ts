type TagToAdd = {
  name: string;
  /** Those that the profile has in the tag's category. */
  myTags: readonly string[];
  limit: number;
  /** They stand among the dating styles, but don't take any of their places. */
  desiredRelationships: readonly string[];
};

export function isCategoryFull({ name, myTags, limit, desiredRelationships }: TagToAdd): boolean {
  if (desiredRelationships.includes(name)) return false;
  return myTags.filter((tag) => !desiredRelationships.includes(tag)).length >= limit;
}
