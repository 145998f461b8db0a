import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';

import { ProfileEdit } from './ProfileEdit';

export function MyPageProfileEditScreen() {
  const { t } = useTranslation();
  return (
    <Stack.View title={t('프로필 수정.t')} backButtonType="close">
      <ProfileEdit />
    </Stack.View>
  );
}
