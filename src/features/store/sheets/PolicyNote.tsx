import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Dot } from '@/ui/components/Dot';
import { Typography } from '@/ui/components/Typography';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { MirvoColor } from '@/ui/tokens/colors';

type PolicyNoteProps = {
  text: string;
  dotSize?: number;
  /** Ends in a link to the support team. */
  hasContact?: boolean;
};

function ContactLink() {
  const { t } = useTranslation();
  const { showMessenger } = useChannelTalkChat();
  return (
    <Typography
      variant="caption1LinkSb"
      color="black-op-60"
      role="link"
      onPress={showMessenger}
      style={styles.link}
    >
      {t('문의하기.t')}
    </Typography>
  );
}

/** One of the conditions under something that is sold. */
export const PolicyNote = ({ text, dotSize = 3, hasContact = false }: PolicyNoteProps) => (
  <View style={styles.note}>
    <Dot size={dotSize} color={MirvoColor.BlackOp40} marginTop={9} marginLeft={0} marginRight={8} />
    <Typography variant="caption1M" color="black-op-40" style={styles.text}>
      {text}
      {hasContact && ' '}
      {hasContact && <ContactLink />}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row' },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
