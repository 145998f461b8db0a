/** Texts of shared inputs, settings, permissions and ratings. */
export const hooks = {
  '정확한 위치를 사용하도록 설정해주세요': '「正確な位置情報」をオンにしてください',
  '숫자 {{value}}자리 입력': '{{value}}桁の数字を入力',
};
