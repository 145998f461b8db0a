import { useTranslation } from 'react-i18next';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { NotificationPermissionGuideCard } from '@/ui/components/NotificationPermissionGuideCard';
import { useMessagingPermission } from '@/ui/hooks/useMessagingPermission';
import { useOpenSettings } from '@/ui/hooks/useOpenSettings';
import { useSetting } from '@/ui/hooks/useSetting';
import { CommunityNotificationGuideIcon } from '@/ui/icons';

import { findBannerKind } from './bannerKind';
import { useNotificationBanner } from './useNotificationBanner';

/** Asks the user to let the community's notifications through. */
export function CommunityActivityNotificationBanner() {
  const { t } = useTranslation();
  const { isAgreeNotificationPermission, refetchMessagingPermission } = useMessagingPermission();
  const { setting, updateSetting } = useSetting({ enabled: true });
  const openSettings = useOpenSettings();
  const { isShown, shownKind, hide, close } = useNotificationBanner(
    findBannerKind({
      isPermitted: isAgreeNotificationPermission,
      communityActivity: setting?.communityActivity,
    }),
  );
  useAppForegroundBackground({ onForeground: () => void refetchMessagingPermission() });

  const allowActivity = async () => {
    try {
      await updateSetting({ type: 'communityActivity', value: true });
      hide();
    } catch {
      // The user has been told; the card stays for another try.
    }
  };

  const card =
    shownKind === 'appSetting'
      ? {
          icon: <CommunityNotificationGuideIcon width={48} height={48} />,
          title: t('커뮤니티 활동 알림이 꺼져 있어요.t'),
          message: t('내 글·댓글에 대한 반응을 놓치지 않으려면 알림을 켜보세요.t'),
          ctaButtonTitle: t('알림 켜기.t'),
          onPressCtaButton: () => void allowActivity(),
        }
      : {
          title: t('알림이 비활성화되어 있어요.t'),
          message: t('실시간 서비스 이용에 필수적이니 알림을 꼭 허용해주세요.t'),
          ctaButtonTitle: t('알림 설정.t'),
          onPressCtaButton: () => void openSettings(),
        };
  return (
    <NotificationPermissionGuideCard
      {...card}
      isShow={isShown}
      ctaButtonType="outlined"
      onClose={close}
    />
  );
}
