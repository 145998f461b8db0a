export type StatusBarSetting = {
  barStyle: { style: 'light-content' | 'dark-content'; animated?: boolean };
  backgroundColor?: { color: string; animated?: boolean };
};
