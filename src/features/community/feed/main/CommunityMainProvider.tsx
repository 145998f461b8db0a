import { usePathname } from 'expo-router';
import { createContext, useContext, type PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';

import type { CommunityCategory, CommunityPostType } from '@/core/api/records/community';
import { DevError } from '@/core/errors';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import { useCommunityMetadataQuery, useCommunityOpenPersonalityTest } from '../../core';
import { getCategoryNameOfPath, getCategoryTabs, getTabAccess } from './categories';

function useCommunityMain() {
  const { t } = useTranslation();
  const pathname = usePathname();
  const metadataQuery = useCommunityMetadataQuery();
  const metadata = metadataQuery.data;
  const { openBottomSheet } = useCommunityOpenPersonalityTest();

  const categories = metadata?.categories ?? [];
  const currentName = getCategoryNameOfPath(pathname);
  const currentCategory: CommunityCategory | undefined = categories.find(
    ({ name }) => name === currentName,
  );
  const tabs = getCategoryTabs(categories, t);

  /** Opens a screen that needs to know the category; there is none until the server has named them. */
  const openOfCategory = (pathname: string, params: Record<string, unknown> = {}) => {
    if (!currentCategory) return;
    safeRouter.navigate({ pathname, params: { ...params, categoryId: currentCategory.id } });
  };

  return {
    metadataQuery,
    currentCategory,
    tabs,
    tabAccessMap: getTabAccess(tabs, metadata?.user),
    handleOpenCreateScreen: (postType: CommunityPostType) =>
      openOfCategory(ScreenName.CommunityCreateScreen, { postType }),
    handleOpenActivityScreen: () => safeRouter.navigate(ScreenName.CommunityActivityScreen),
    handleOpenMyPageScreen: () => safeRouter.navigate(ScreenName.CommunityMyPageScreen),
    handleOpenLockedBottomSheet: (categoryName: string) =>
      openBottomSheet({
        category: categoryName,
        title: t('게시글을 보려면 아래 테스트 중 하나를 진행해 주세요.t'),
      }),
    handlePostPress: (postId: number) =>
      openOfCategory(ScreenName.CommunityDetailScreen, { postId }),
    handleOpenBestScreen: () => openOfCategory(ScreenName.CommunityBestScreen),
  };
}

const CommunityMainContext = createContext<ReturnType<typeof useCommunityMain> | undefined>(
  undefined,
);

export function useCommunityMainContext() {
  const main = useContext(CommunityMainContext);
  if (!main) {
    throw new DevError('useCommunityMainContext must be used within CommunityMainProvider');
  }
  return main;
}

/** What the community's front, its tabs and their feeds share. */
export const CommunityMainProvider = ({ children }: PropsWithChildren) => (
  <CommunityMainContext value={useCommunityMain()}>{children}</CommunityMainContext>
);
