import type { ServiceUser } from '@/platform/chat-service/types';

export class ChatUser {
  /** Chat user id. */
  readonly id: string;
  readonly name: string;
  readonly profileUrl: string;

  constructor({ userId, nickname, profileUrl }: ServiceUser) {
    this.id = userId;
    this.name = nickname;
    this.profileUrl = profileUrl;
  }
}
