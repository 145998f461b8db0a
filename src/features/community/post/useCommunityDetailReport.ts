import { useCommunityReportBottomSheet } from '@/features/community/core';

/** Reports the post, or a comment on it. */
export function useCommunityDetailReport({ postId }: { postId: number }) {
  const { openReportBottomSheet } = useCommunityReportBottomSheet();
  return {
    handleReportPost: () => openReportBottomSheet({ targetType: 'post', targetId: postId }),
    handleReportComment: (commentId: number) =>
      openReportBottomSheet({ targetType: 'comment', targetId: commentId }),
  };
}
