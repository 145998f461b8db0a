/** Texts about being signed in. */
export const session = {
  '세션이 만료되었어요': 'ログインの有効期限が切れました',
  '다시 로그인해주세요': 'もう一度ログインしてください',
};
