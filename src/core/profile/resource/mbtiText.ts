/** What a language says about a type. */
export type MbtiText = {
  /** Its animal. */
  title: string;
  features: readonly [string, string, string];
  /** A heading and two paragraphs. */
  description: readonly [heading: string, character: string, love: string];
};
