import { useTranslation } from 'react-i18next';

import { MaterialTopTabs, type MaterialTopTabBarProps } from '@/ui/components/MaterialTopTabs';
import { QueryView } from '@/ui/components/QueryView';
import { Stack } from '@/ui/components/Stack';
import { EvenTopTabBar } from '@/ui/components/top-tabs/EvenTopTabBar';

import { CommunityMyPageHeader } from './CommunityMyPageHeader';
import { CommunityMyPageProvider, useCommunityMyPageContext } from './CommunityMyPageProvider';

const look = { size: 16, lineHeight: 22, weight: 'bold' } as const;

const renderTabBar = (props: MaterialTopTabBarProps) => (
  <EvenTopTabBar {...props} height={48} look={look} />
);

function CommunityMyPageScreen() {
  const { t } = useTranslation();
  const { userQuery, handleBack } = useCommunityMyPageContext();
  return (
    <Stack.View onPressBack={handleBack}>
      <QueryView query={userQuery}>
        {() => (
          <>
            <CommunityMyPageHeader />
            <MaterialTopTabs tabBar={renderTabBar} screenOptions={{ swipeEnabled: false }}>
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
