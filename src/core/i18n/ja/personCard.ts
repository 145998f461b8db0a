/** Texts of people's cards and of people in lists. */
export const personCard = {
  '100m 이내': '100m以内',
  '접속 중': 'オンライン',
  '오늘 접속': '今日ログイン',
  '두근두근 매치': 'ときめきの相性',
  '곧 사라져요': 'まもなく終了',
  접기: '閉じる',
  '{{value}}궁합 더보기': 'ほか{{value}}つの相性を見る',
  '외 {{value}}': 'ほか{{value}}つ',
  '{{item}} 외 {{value}}': '{{item}}ほか{{value}}',
  '{{item}} 궁합': '{{item}}の相性',
  '{{item}} 궁합#좋은': '{{item}}の相性◎',
  '{{item}} 외 {{value}}궁합': '{{item}}ほか{{value}}つの相性◎',
  넘기기: 'スキップ',
  수락하기: 'マッチする',
  스파크: 'スーパーいいね',
  '스파크 보냄': '送信済み',
};
