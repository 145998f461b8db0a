import { useTranslation } from 'react-i18next';

import { CommunityMyPageTopTabBar } from '@/features/community/parts/CommunityMyPageTopTabBar';
import { MaterialTopTabs } from '@/ui/components/MaterialTopTabs';
import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';

import { CommunityMyPageHeader } from './CommunityMyPageHeader';
import { CommunityMyPageProvider, useCommunityMyPageContext } from './CommunityMyPageProvider';

function CommunityMyPageScreen() {
  const { t } = useTranslation();
  const { userQuery, handleBack } = useCommunityMyPageContext();
  return (
    <Stack.View onPressBack={handleBack}>
      <QueryView query={userQuery}>
        {() => (
          <>
            <CommunityMyPageHeader />
            <MaterialTopTabs
              tabBar={CommunityMyPageTopTabBar}
              screenOptions={{ swipeEnabled: false }}
            >
              <MaterialTopTabs.Screen name="my-posts" options={{ tabBarLabel: t('내 글.t') }} />
              <MaterialTopTabs.Screen
                name="my-comments"
                options={{ tabBarLabel: t('내 댓글.t') }}
              />
              <MaterialTopTabs.Screen
                name="liked-posts"
                options={{ tabBarLabel: t('추천한 글.t') }}
              />
            </MaterialTopTabs>
          </>
        )}
      </QueryView>
    </Stack.View>
  );
}

/** What the user has done in the community. */
export const CommunityMyPageScreenWithProvider = () => (
  <CommunityMyPageProvider>
    <CommunityMyPageScreen />
  </CommunityMyPageProvider>
);
