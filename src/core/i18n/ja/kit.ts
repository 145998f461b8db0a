/** Texts of the components and overlays that every area uses. */
export const kit = {
  '입력 내용 지우기': '入力内容を消去',
  '진행 중이에요': '処理中です',
  '지금 막': 'たった今',
  '{{value}}분 전': '{{value}}分前',
  '{{value}}시간 전': '{{value}}時間前',
  '{{value}}일 전': '{{value}}日前',
  '{{value}}개월 전': '{{value}}か月前',
  '{{value}}분 남음': '残り{{value}}分',
  '{{value}}시간 남음': '残り{{value}}時間',
  '{{value}}일 남음': '残り{{value}}日',
  '기간 만료': '期限切れ',
  '존재하지 않거나 삭제된 페이지예요': 'このページは存在しないか、削除されました',
  '홈으로 가기': 'ホームへ',
};
