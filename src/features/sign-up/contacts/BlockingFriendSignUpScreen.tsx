import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { UserEventTarget } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { sleep } from '@/core/sleep';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { Icon } from '@/ui/icons/Icon';
import { Illustration } from '@/ui/illustrations';
import { LoadingModal } from '@/ui/overlays/LoadingModal';
import { MirvoColor } from '@/ui/tokens/colors';

import { useViewLog } from '../useViewLog';
import { logContactsBlock } from './logContactsBlock';
import { useBlockFriendAction } from './useBlockFriendAction';

/** Time to read that the contacts are blocked. */
const AFTER_BLOCK_MS = 500;

const continueSignUp = () => safeRouter.navigate(ScreenName.UploadProfileImageScreen);

function BlockedCount({ count }: { count: number }) {
  const { t } = useTranslation();
  if (count === 0) {
    return (
      <Typography variant="caption1M" color="black-op-40" align="center">
        {t('아직 차단한 연락처가 없어요.t')}
      </Typography>
    );
  }
  return (
    <View style={styles.count}>
      <Icon name="CircleCompleted" size={16} color={MirvoColor.NotiGreen} />
      <Typography variant="caption1M" color="noti-green">
        {t('{{blockedContactsCount}}개의 연락처 차단됨.t', { blockedContactsCount: count })}
      </Typography>
    </View>
  );
}

/** Offers new users to stay unseen by the people they know. */
export function BlockingFriendSignUpScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { blockedContactsCount, block, isLoading } = useBlockFriendAction();
  const [isBusy, setIsBusy] = useState(false);

  useViewLog('view_signup_contacts_block_page', UserEventTarget.AMPLITUDE);
  useFocusedBackHandler(safeRouter.back);

  const blockAndContinue = async () => {
    setIsBusy(true);
    const isBlocked = await block({
      eventLogCb: () => logContactsBlock('signup', blockedContactsCount),
    });
    if (isBlocked) await sleep(AFTER_BLOCK_MS);
    setIsBusy(false);
    if (isBlocked) continueSignUp();
  };

  return (
    <Stack.View>
      <View style={[styles.page, { paddingBottom: 8 + bottom }]}>
        <View style={styles.texts}>
          <Typography variant="titleB" role="heading">
            {t('마주치고 싶지 않은 지인을\n차단해 드릴게요.t')}
          </Typography>
          <Typography variant="bigBody3M" color="black-op-40">
            {t('연락처에 등록된 지인을 차단하면 서로 보이지 않아요.t')}
          </Typography>
        </View>
        <View style={styles.picture}>
          <Illustration type="Block" width={230} height={190} />
        </View>
        <View style={styles.buttons}>
          <BlockedCount count={blockedContactsCount} />
          <MirvoButton size="large" disabled={isBusy} onPress={blockAndContinue}>
            {blockedContactsCount > 0 ? t('차단 목록 업데이트.t') : t('지인 차단하기.t')}
          </MirvoButton>
          <MirvoButton
            type="text"
            size="large"
            disabled={isBusy}
            textStyle={{ color: MirvoColor.Gray600 }}
            onPress={continueSignUp}
          >
            {t('다음에 할게요.t')}
          </MirvoButton>
        </View>
      </View>
      <LoadingModal visible={isLoading} />
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingTop: 16 },
  texts: { gap: 8 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  buttons: { gap: 8 },
  count: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
