/** What every page of the profile wizard is given. */
export type ProfileStepContract<Value, Change = Value> = {
  /** Whether the page is on screen. */
  isActive?: boolean;
  value: Value;
  /** Keeps the answer; the page checks it. */
  onChange: (value: Change) => void;
  onNext: () => void;
};
