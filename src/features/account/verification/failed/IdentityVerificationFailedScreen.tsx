import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { Stack } from '@/ui/components/Stack';
import { TextButton } from '@/ui/components/TextButton';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { getFailureAdvice } from './failureAdvice';

/** Tells why an identity check has failed, as far as that is known, and leads to the next one. */
export function IdentityVerificationFailedScreen() {
  const { t } = useTranslation();
  const { type } = useScreenParams({ type: readText });
  const { showMessenger } = useChannelTalkChat();
  const { bottom } = useSafeAreaInsets();
  const { advice, hasPhotoLink } = getFailureAdvice(type);
  const photoLink = t('프로필 사진 수정.t');
  return (
    <Stack.View backButtonType="close">
      <ScrollView contentContainerStyle={styles.content}>
        <Typography variant="titleB" role="heading">
          {t('인증에 실패했어요.t')}
        </Typography>
        {advice.map(({ icon, title, description }) => (
          <View key={title} style={styles.row}>
            <Icon name={icon} size={24} />
            <View style={styles.texts}>
              <Typography variant="bigBody3M">{t(title)}</Typography>
              <Typography variant="caption1M" color="black-op-40">
                {description.map((line) => t(line)).join('\n')}
              </Typography>
              {hasPhotoLink && title === advice.at(-1)?.title && (
                <Touchable
                  label={photoLink}
                  hitSlop={10}
                  style={({ pressed }) => [styles.link, pressed && styles.pressed]}
                  onPress={() => safeRouter.navigate(ScreenName.EditProfileImageScreen)}
                >
                  <Typography variant="caption1LinkSb" color="mirvo-purple">
                    {photoLink}
                  </Typography>
                  <Icon name="RightOutlined" size={10} color={MirvoColor.MirvoPurple} />
                </Touchable>
              )}
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={[styles.buttons, { paddingBottom: bottom + 12 }]}>
        <MirvoButton
          size="large"
          onPress={() => safeRouter.replace(ScreenName.IdentityVerificationOnBoardingScreen)}
        >
          {t('다시 본인 확인하기.t')}
        </MirvoButton>
        <TextButton size="large" textStyle={styles.helpText} onPress={showMessenger}>
          {t('문제가 있으신가요?.t')}
        </TextButton>
      </View>
    </Stack.View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 24 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  pressed: { opacity: 0.6 },
  buttons: { gap: 4, paddingTop: 8, paddingHorizontal: 16 },
  helpText: { color: MirvoColor.BlackOp60 },
});
