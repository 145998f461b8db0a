export type MbtiResultSignUpScreenProps = {
  /** In lower case. */
  mbti: string;
  /** The other type of the pair. */
  subMbti?: string;
  /** The main type's share in percent. */
  purity?: number;
  /** Whether the page shows the sub type, for which `subMbti` is the main one. */
  isSub?: boolean;
};
