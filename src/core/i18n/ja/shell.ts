/** Texts of start-up, maintenance, the main tabs and the server's notices. */
export const shell = {
  '업데이트 중이에요': '更新中です',
};
