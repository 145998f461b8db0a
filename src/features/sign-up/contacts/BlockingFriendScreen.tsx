import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Stack } from '@/ui/components/Stack';
import { Typography } from '@/ui/components/Typography';
import { Illustration } from '@/ui/illustrations';
import { LoadingModal } from '@/ui/overlays/LoadingModal';
import { MirvoColor } from '@/ui/tokens/colors';

import { BlockingWithContacts } from './BlockingWithContacts';
import { logContactsBlock } from './logContactsBlock';
import { useBlockFriendAction } from './useBlockFriendAction';

/** Lets members stay unseen by the people they know. */
export function BlockingFriendScreen() {
  const { t } = useTranslation();
  const { blockedContactsCount, block, isLoading } = useBlockFriendAction();
  return (
    <Stack.View
      title={t('지인 차단.t')}
      titleColor="white"
      headerBackgroundStyle={{ backgroundColor: MirvoColor.Black }}
    >
      <View style={styles.banner}>
        <Illustration type="Block" width={135} height={120} />
        <View style={styles.texts}>
          <Typography variant="subtitleSb" color="white" align="center">
            {t('마주치고 싶지 않은 지인이 있나요?.t')}
          </Typography>
          <Typography variant="body3M" color="gray-600" align="center">
            {t('연락처에 등록된 지인을 차단하면 서로 보이지 않아요.t')}
          </Typography>
        </View>
      </View>
      <BlockingWithContacts
        blockedContactsCount={blockedContactsCount}
        onPress={() =>
          block({ eventLogCb: () => logContactsBlock('mypage', blockedContactsCount) })
        }
      />
      <LoadingModal visible={isLoading} />
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    height: 305,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.Black,
  },
  texts: { gap: 8 },
});
