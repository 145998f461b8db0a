import { createContext, useContext, type PropsWithChildren } from 'react';

import { DevError } from '@/core/errors';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useSession } from '@/core/session';
import { useCommunityUserQuery } from '@/features/community/core';

import { openCommunityPost } from '../post/openCommunityPost';
import { useCategoryDisplayName } from '../post/useCategoryDisplayName';
import { useCommunityMyPageNickname } from './useCommunityMyPageNickname';

function useCommunityMyPage() {
  const { gender } = useSession();
  const userQuery = useCommunityUserQuery();
  const { handleOpenNicknameEdit } = useCommunityMyPageNickname();
  const nickname = userQuery.data?.nickname ?? '';
  return {
    userQuery,
    nickname,
    gender: gender ?? 'M',
    handleOpenNicknameEdit: () => handleOpenNicknameEdit(nickname),
    handleBack: () => safeRouter.dismiss(),
    handlePostPress: openCommunityPost,
    getCategoryDisplayName: useCategoryDisplayName(),
  };
}

const CommunityMyPageContext = createContext<ReturnType<typeof useCommunityMyPage> | undefined>(
  undefined,
);

export function useCommunityMyPageContext() {
  const page = useContext(CommunityMyPageContext);
  if (!page) {
    throw new DevError('useCommunityMyPageContext must be used within CommunityMyPageProvider');
  }
  return page;
}

export const CommunityMyPageProvider = ({ children }: PropsWithChildren) => (
  <CommunityMyPageContext value={useCommunityMyPage()}>{children}</CommunityMyPageContext>
);
