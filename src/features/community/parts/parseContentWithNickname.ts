type NotificationTextPiece = { text: string; isNickname: boolean };

/** Cuts a notification's text around the name in it, so that the name can stand out. */
export function parseContentWithNickname(
  text: string,
  nickname: string | undefined,
): NotificationTextPiece[] {
  const start = nickname ? text.indexOf(nickname) : -1;
  if (!nickname || start < 0) return [{ text, isNickname: false }];
  return [
    { text: text.slice(0, start), isNickname: false },
    { text: nickname, isNickname: true },
    { text: text.slice(start + nickname.length), isNickname: false },
  ].filter((piece) => piece.text !== '');
}
