import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { userEvent, UserEventTarget } from '@/core/analytics';
import type { UserSetting } from '@/core/api/records/setting';
import { useCountry } from '@/core/market';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import { NavigationCell } from '@/ui/components/NavigationCell';
import { QueryView } from '@/ui/components/QueryView';
import { SwitchCell } from '@/ui/components/SwitchCell';
import { useSetting } from '@/ui/hooks/useSetting';

import { CommunityNotificationSetting } from './CommunityNotificationSetting';
import { inBackground } from './inBackground';
import { SettingNotificationCell } from './SettingNotificationCell';
import { isShownOn } from './settingRules';
import { SettingSectionHeader } from './SettingSectionHeader';
import { useNotificationSettingItems } from './useNotificationSettingItems';

/** Whether the profile is recommended, and which notifications arrive. */
export function SettingSection() {
  const { hasSigninUserSession } = useSession();
  const { settingQuery } = useSetting({ enabled: hasSigninUserSession });
  return (
    <View style={styles.room}>
      <QueryView query={settingQuery}>
        {(setting) => <SettingSwitches setting={setting} />}
      </QueryView>
    </View>
  );
}

function SettingSwitches({ setting }: { setting: UserSetting }) {
  const { t } = useTranslation();
  const { isKorea } = useCountry();
  const { gender } = useSession();
  const { updateSetting } = useSetting();
  const items = useNotificationSettingItems();

  const changeRecommendation = async (value: boolean) => {
    await updateSetting({ type: 'isIntroduceActive', value });
    userEvent.log('request_silent_mode', { source: 'my_page', context: value }, [
      UserEventTarget.AMPLITUDE,
    ]);
  };

  return (
    <>
      <SettingSectionHeader title={t('추천.t')} />
      <SwitchCell
        title={t('내 프로필 추천.t')}
        caption={t('비활성화 시 회원님은 추천에서 제외되며 새로운 사람들을 추천받지 않아요!.t')}
        value={Boolean(setting.isIntroduceActive)}
        onChangeValue={(value) => inBackground(changeRecommendation(value))}
      />
      <SettingSectionHeader title={t('알림.t')} />
      {items.default.map(({ type, ...texts }) => (
        <SettingNotificationCell
          key={type}
          {...texts}
          value={isShownOn(setting, type)}
          onChangeValue={(value) => inBackground(updateSetting({ type, value }))}
        />
      ))}
      {isKorea && <CommunityNotificationSetting setting={setting} updateSetting={updateSetting} />}
      <View style={styles.gap} />
      {isKorea && gender === 'M' && (
        <NavigationCell
          title={t('맞춤 추천 알림.t')}
          onPress={() => safeRouter.navigate(ScreenName.IrregularPickSettingScreen)}
        />
      )}
      <NavigationCell
        title={t('마케팅 수신 동의 변경.t')}
        onPress={() => safeRouter.navigate(ScreenName.MarketingAgreementSettingScreen)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  /** Also when there is only a word about a failure to show. */
  room: { minHeight: 240 },
  gap: { height: 16 },
});
