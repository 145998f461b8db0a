/** Texts of the app-wide services. */
export const services = {
  고객센터: 'お問い合わせ',
  '아래 이메일로 문의해 주세요\n{{email}}': '下記のメールアドレスまで\nご連絡ください\n{{email}}',
  '이메일 보내기': 'メールを送る',
};
