import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Dot } from '@/ui/components/Dot';
import { Typography } from '@/ui/components/Typography';
import { useChannelTalkChat } from '@/ui/hooks/useChannelTalkChat';
import { MirvoColor } from '@/ui/tokens/colors';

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

type PolicyNotesProps = {
  title?: string;
  notes: readonly string[];
  dotSize?: number;
  paddingBottom: number;
};

/** The conditions under something that is sold. The last one ends in a link to the support team. */
export const PolicyNotes = ({ title, notes, dotSize = 3, paddingBottom }: PolicyNotesProps) => (
  <View style={[styles.section, { paddingBottom }]}>
    {title !== undefined && (
      <Typography variant="subButtonSb" color="black-op-60">
        {title}
      </Typography>
    )}
    {notes.map((note, index) => (
      <View key={note} style={styles.note}>
        <Dot
          size={dotSize}
          color={MirvoColor.BlackOp40}
          marginTop={9}
          marginLeft={0}
          marginRight={8}
        />
        <Typography variant="caption1M" color="black-op-40" style={styles.text}>
          {note}
          {index === notes.length - 1 && ' '}
          {index === notes.length - 1 && <ContactLink />}
        </Typography>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  section: {
    flexGrow: 1,
    gap: 8,
    paddingTop: 20,
    paddingHorizontal: 16,
    backgroundColor: MirvoColor.Gray200,
  },
  note: { flexDirection: 'row' },
  text: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
