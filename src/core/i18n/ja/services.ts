/** Texts of the app-wide services. */
export const services = {
  고객센터: 'お問い合わせ',
  '채팅 상담은 휴대폰 앱에서 이용할 수 있어요':
    'チャットでのお問い合わせはスマホアプリをご利用ください',
  '도움말 보기': 'ヘルプを見る',
};
