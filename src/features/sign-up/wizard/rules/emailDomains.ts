/** The mail services that most people of a market use, the most common first. */
export const emailDomains = {
  KR: ['naver.com', 'gmail.com', 'hanmail.net', 'outlook.com'],
  JP: ['docomo.ne.jp', 'ezweb.ne.jp', 'softbank.ne.jp', 'yahoo.co.jp', 'gmail.com'],
};

export const sampleEmail = { KR: 'mirvo@company.com', JP: 'hanako@docomo.ne.jp' };
