import type { CommunityActivityRecord } from '@/core/api/records/community';

type Notification = Pick<CommunityActivityRecord, 'type' | 'metadata'>;

/** What a notification offers beside its post; "plain" is nothing. */
type NotificationKind = 'openable' | 'viewable' | 'conversation' | 'plain';

export function getNotificationKind({ type, metadata }: Notification): NotificationKind {
  switch (type) {
    case 'send_community_like':
    case 'send_community_special_like':
      return metadata.isViewed ? 'viewable' : 'openable';
    case 'read_community_like':
      return 'viewable';
    case 'connected':
      return 'conversation';
    default:
      return 'plain';
  }
}

const toId = (value: number | string | undefined) =>
  value === undefined || value === null ? undefined : Number(value);

/** Nothing when the post is gone. */
export function getNotificationPost({ type, metadata }: Notification) {
  const isAboutPost = type === 'post_upvote' || type === 'post_comment';
  const postId = toId(metadata.postId ?? (isAboutPost ? metadata.contentId : undefined));
  const categoryId = toId(metadata.categoryId);
  return postId === undefined || categoryId === undefined ? undefined : { postId, categoryId };
}

/** One paragraph, however the server has broken it up. */
export const joinLines = (text: string): string => text.replace(/\s*[\r\n]\s*/g, ' ');
