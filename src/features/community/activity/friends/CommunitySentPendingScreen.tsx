import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';

import { CommunityActivitySentPendingList } from './CommunityActivitySentPendingList';

export function CommunitySentPendingScreen() {
  const { t } = useTranslation();
  return (
    <Stack.View title={t('확인 대기 중 친구.t')}>
      <CommunityActivitySentPendingList />
    </Stack.View>
  );
}
