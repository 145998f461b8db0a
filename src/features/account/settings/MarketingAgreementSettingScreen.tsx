import { useTranslation } from 'react-i18next';

import type { UserSetting } from '@/core/api/records/setting';
import { useUrl } from '@/core/config/useUrl';
import { translate } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { QueryView } from '@/ui/components/QueryView';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { SwitchCell } from '@/ui/components/SwitchCell';
import { useSetting } from '@/ui/hooks/useSetting';

import { inBackground } from './inBackground';

/** What the user has decided, and when: "마케팅 정보 수신 동의 2024-01-31". */
function describeConsent({
  marketingConsent,
  marketingConsentUpdateDate: time,
}: UserSetting): string | undefined {
  if (!time) return undefined;
  const value = time.slice(0, 10);
  return marketingConsent
    ? translate('마케팅 정보 수신 동의 {{value}}.t', { value })
    : translate('마케팅 정보 수신 해제 {{value}}.t', { value });
}

export function MarketingAgreementSettingScreen() {
  const { t } = useTranslation();
  const { external } = useUrl();
  const { settingQuery, updateSetting, refetchSetting } = useSetting();

  const change = async (value: boolean) => {
    await updateSetting({ type: 'marketingConsent', value });
    // The server has noted the day of the change.
    void refetchSetting();
  };

  const openAgreement = () =>
    safeRouter.navigate({
      pathname: ScreenName.ExternalWebViewScreen,
      params: { uri: external.marketingAgreement },
    });

  return (
    <StackNavigationView title={t('마케팅 수신 동의 변경.t')}>
      <QueryView query={settingQuery}>
        {(setting) => (
          <SwitchCell
            title={t('마케팅 수신 동의.t')}
            caption={describeConsent(setting)}
            value={Boolean(setting.marketingConsent)}
            onTitlePress={openAgreement}
            onChangeValue={(value) => inBackground(change(value))}
          />
        )}
      </QueryView>
    </StackNavigationView>
  );
}
