import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { envConfig } from '@/core/config/envConfig';
import { getCommonI18nTexts } from '@/core/i18n/getCommonI18nTexts';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useMyProfile } from '@/core/session';
import { removeStored, setStoredString, storeKey } from '@/core/storage';
import { HtmlView } from '@/platform/html-view';
import { deviceLinking } from '@/platform/linking';
import { Typography } from '@/ui/components/Typography';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { useTagNotification } from '@/ui/overlays';

import { createEkycPage } from './createEkycPage';
import { readEkycMessage } from './ekycMessage';
import { getStartParams } from './startParams';

const CLOSING_DELAY_MS = 200;

const service = {
  scriptUrl: envConfig.LIQUID_APPLICANT_SCRIPT_URL,
  apiUrl: envConfig.LIQUID_APPLICANT_API_URL,
  key: envConfig.LIQUID_EKYC_KEY,
};

/** Opens an application with the identity service, and sends the user there. */
export function IdentityVerificationScreen() {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const { data: myProfile } = useMyProfile();
  const isFocused = useIsFocused();
  const [hasOpened, setHasOpened] = useState(false);

  // Not by a pause after the opening: who has left the screen meanwhile would leave the next one too.
  useEffect(() => {
    if (!hasOpened || !isFocused) return;
    const timer = setTimeout(safeRouter.back, CLOSING_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasOpened, isFocused]);

  const handleMessage = async (text: string) => {
    try {
      const message = readEkycMessage(text);
      if (message.type === 'error') {
        open({ type: 'warn', message: getCommonI18nTexts().fallbackErrorText });
      }
      if (message.type === 'success') {
        await setStoredString(storeKey.liquidEkycApplicantId, message.applicant_id);
        const hasOpenedPage = await deviceLinking.openUrl(message.application_url, {
          canReplaceApp: true,
        });
        if (!hasOpenedPage) {
          // Else the server would be told of an application that nobody could fill in.
          await removeStored(storeKey.liquidEkycApplicantId);
          throw new Error('The application can not be opened');
        }
        setHasOpened(true);
      }
    } catch {
      open({ type: 'warn', message: t('오류가 발생했어요.t') });
    }
  };

  return (
    <View style={styles.screen}>
      <HtmlView
        html={createEkycPage(service, getStartParams(myProfile?.data.profile))}
        onMessage={(text) => void handleMessage(text)}
      />
      <View style={styles.cover}>
        <Typography variant="body3M">{`${t('로딩중.t')}...`}</Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  cover: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
});
