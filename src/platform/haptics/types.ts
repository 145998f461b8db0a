export type ImpactStrength = 'light' | 'medium' | 'heavy';
export type Outcome = 'success' | 'warning' | 'error';

export type Haptics = {
  /** The shortest touch that can be felt, for a value that changes under the finger. */
  tick(): Promise<void>;
  impact(strength: ImpactStrength): Promise<void>;
  notify(outcome: Outcome): Promise<void>;
};
