import { ScrollView, StyleSheet } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

type EmailCompletionListProps = { emails: readonly string[]; onPick: (email: string) => void };

const rowText = { variant: 'body3M', fontSize: 18, lineHeight: 24, color: '#7f7f7f' } as const;

/** Where a long address doesn't fit, its domain stays readable: in that alone the rows differ. */
export const EmailCompletionList = ({ emails, onPick }: EmailCompletionListProps) => (
  <ScrollView
    keyboardShouldPersistTaps="always"
    showsVerticalScrollIndicator={false}
    style={styles.list}
  >
    {emails.map((email) => {
      const domainStart = email.lastIndexOf('@');
      return (
        <Touchable key={email} label={email} style={styles.row} onPress={() => onPick(email)}>
          <Typography {...rowText} numberOfLines={1} style={styles.name}>
            {email.slice(0, domainStart)}
          </Typography>
          <Typography {...rowText} style={styles.domain}>
            {email.slice(domainStart)}
          </Typography>
        </Touchable>
      );
    })}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { flex: 1, marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  name: { flexShrink: 1 },
  domain: { flexShrink: 0 },
});
