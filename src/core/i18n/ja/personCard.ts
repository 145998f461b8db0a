/** Texts of people's cards and of people in lists. */
export const personCard = {
  '100m 이내': '100m以内',
  '접속 중': 'オンライン',
  '오늘 접속': '今日ログイン',
  '두근두근 매치': 'ときめきマッチ',
  '곧 사라져요': 'まもなく終了',
  접기: '閉じる',
  '{{value}}궁합 더보기': '他の相性{{value}}件を見る',
  '외 {{value}}': '他{{value}}件',
  '{{item}} 외 {{value}}': '{{item}} 他{{value}}',
  '{{item}} 궁합': '{{item}}の相性',
  '{{item}} 외 {{value}}궁합': '{{item}} 他{{value}}件の相性',
  넘기기: 'スキップ',
  수락하기: 'マッチする',
  스파크: 'スーパーいいね',
  '스파크 보냄': '送信済み',
};
