import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { readFlag } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { CustomButton } from '@/ui/components/CustomButton';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';

import { quietButtonText } from '../quietButtonText';
import { useSuspensionOfUse } from './useSuspensionOfUse';

/** Who is suspended for this has no menu, and with it no way to delete the account. */
const ILLEGAL_REFUND = 'illegal_refund';

const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Typography variant="bigBody3M" color="black-op-40" style={styles.label}>
      {label}
    </Typography>
    {children}
  </View>
);

/** All that a suspended user sees of the app. */
export function SuspensionOfUseScreen() {
  const { t } = useTranslation();
  const { isLivenessTarget } = useScreenParams({ isLivenessTarget: readFlag });
  const { id, message, ...actions } = useSuspensionOfUse();
  const hasMenu = !message?.originalDescriptions?.includes(ILLEGAL_REFUND);
  const reason = isLivenessTarget ? t('신원 인증 필요.t') : message?.description;

  return (
    <StackNavigationView
      backButtonType="none"
      HeaderRightComponent={
        hasMenu && (
          <Touchable label={t('더 보기.t')} style={styles.more} onPress={actions.handlePressMore}>
            <Icon name="MoreIosOutlined" size={24} />
          </Touchable>
        )
      }
    >
      <CommonSafeAreaView edges={['bottom']} style={styles.screen}>
        <Typography variant="titleB" role="heading">
          {t('계정 이용이 정지되었습니다.t')}
        </Typography>
        <View style={styles.facts}>
          <Fact label={t('아이디.t')}>
            <Touchable
              label={`${t('아이디.t')} ${id ?? ''}`}
              style={styles.id}
              hitSlop={10}
              onPress={actions.copyIdOnClipboard}
            >
              <Typography variant="bigBody3M">{id}</Typography>
              <Icon name="CopyOutlined" size={16} />
            </Touchable>
          </Fact>
          <Fact label={t('사유.t')}>
            <Typography variant="bigBody3M" style={styles.reason}>
              {reason}
            </Typography>
          </Fact>
        </View>
        <View style={styles.buttons}>
          <MirvoButton size="large" onPress={actions.logout}>
            {t('로그아웃.t')}
          </MirvoButton>
          <CustomButton size="large" textStyle={quietButtonText} onPress={actions.contactUs}>
            {t('이 조치가 잘못되었나요?.t')}
          </CustomButton>
        </View>
      </CommonSafeAreaView>
    </StackNavigationView>
  );
}

const styles = StyleSheet.create({
  screen: { paddingHorizontal: 16, paddingTop: 12 },
  more: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  facts: { flex: 1, gap: 12, marginTop: 24 },
  fact: { flexDirection: 'row' },
  label: { width: 108 },
  id: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  reason: { flex: 1 },
  buttons: { gap: 4, paddingBottom: 12 },
});
