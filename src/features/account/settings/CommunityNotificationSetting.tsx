import { useTranslation } from 'react-i18next';
import { View } from 'react-native';

import type { SettingType, UserSetting } from '@/core/api/records/setting';
import { Divider } from '@/ui/components/Divider';
import { SwitchCell } from '@/ui/components/SwitchCell';
import type { useSetting } from '@/ui/hooks/useSetting';

import { inBackground } from './inBackground';
import { settingCard } from './settingCard';

type CommunityNotificationSettingProps = {
  setting?: UserSetting;
  updateSetting: ReturnType<typeof useSetting>['updateSetting'];
};

/** What the community may notify the user of; the switch on top stands for all. */
export function CommunityNotificationSetting({
  setting,
  updateSetting,
}: CommunityNotificationSettingProps) {
  const { t } = useTranslation();
  if (!setting) return null;
  const isAnyOn = Boolean(setting.communityActivity || setting.communityProfileAndLike);

  const switchAll = async (value: boolean) => {
    await updateSetting({ type: 'communityProfileAndLike', value });
    await updateSetting({ type: 'communityActivity', value });
  };

  const subSwitch = (type: SettingType, title: string) => (
    <SwitchCell
      title={title}
      titleVariant="body2Sb"
      value={Boolean(setting[type])}
      onChangeValue={(value) => inBackground(updateSetting({ type, value }))}
    />
  );

  return (
    <View style={settingCard}>
      <SwitchCell
        title={t('익명 커뮤니티 알림.t')}
        value={isAnyOn}
        onChangeValue={(value) => inBackground(switchAll(value))}
      />
      <Divider margin={16} />
      {subSwitch('communityProfileAndLike', t('익명 친구 신청.t'))}
      {subSwitch('communityActivity', t('커뮤니티 활동 알림.t'))}
    </View>
  );
}
