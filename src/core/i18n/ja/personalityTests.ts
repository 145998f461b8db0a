/** Texts of the test catalog, the test lists and the personality tests' screens. */
export const personalityTests = {
  두근두근: 'ときめき',
  페치: 'フェチ',
  성향: 'タイプ',
  안정회피: 'メンヘラ',
  러브: 'ラブ',
  은밀한: 'ひそかな',
  에겐테토: 'エゲンテト',
  '19금': 'R18',
  질투: '嫉妬',
  낮밤: '昼夜',
  스킨십: 'スキンシップ',
  음주: 'お酒',
  데이트: 'デート',
  소비: '消費',
};
