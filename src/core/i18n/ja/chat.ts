/** Texts of the chat list, and of leaving a chat. */
export const chat = {
  '대화 나가기': 'トークを終了する',
  나가기: '終了する',
};
