import type { CommunityPostType } from '@/core/api/records/community';

export const TITLE_LENGTH = 50;
export const CONTENT_LENGTH = 5000;

/** A title is one line. */
export const normalizeTitle = (text: string): string => text.replaceAll('\n', ' ').trimStart();

type Draft = {
  title: string;
  content: string;
  categoryId: number | undefined;
  postType: CommunityPostType;
  regionCode: string | undefined;
  hasAllPhotos: boolean;
};

/** Photos must have arrived; who wants to meet must say where. */
export const isComplete = ({
  title,
  content,
  categoryId,
  postType,
  regionCode,
  hasAllPhotos,
}: Draft): boolean =>
  title !== '' &&
  content !== '' &&
  categoryId !== undefined &&
  hasAllPhotos &&
  (postType !== 'hangout' || regionCode !== undefined);
