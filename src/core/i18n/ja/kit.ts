/** Texts of the components and overlays that every area uses. */
export const kit = {
  '입력 내용 지우기': '入力内容を消去',
  '진행 중이에요': '処理中です',
};
