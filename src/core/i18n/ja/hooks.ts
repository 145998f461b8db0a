/** Texts of shared inputs, settings, permissions and ratings. */
export const hooks = {
  '숫자 {{value}}자리 입력': '{{value}}桁の数字を入力',
};
