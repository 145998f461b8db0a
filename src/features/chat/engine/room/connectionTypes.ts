/** Why the server gives back what a chat has cost. */
export const ConnectionRewardType = {
  ADMIN_CUSTOM_REWARD: 'adminCustomReward',
  MALICE_USER_REWARD: 'maliceUserReward',
  LEAVE_WITHOUT_CHAT_REWARD: 'leaveWithoutChatReward',
  LONG_NO_CHAT_REWARD: 'longNoChatReward',
} as const;

/** What one side of a connection has spent on opening its chat. */
export const ConnectionUserType = {
  UN_CONSUMED: 'un_consumed',
  PAID_POINT: 'paid_point',
  FREE_OPEN_CONNECTION: 'free_open_connection',
} as const;
