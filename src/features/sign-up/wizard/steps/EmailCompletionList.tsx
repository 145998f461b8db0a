import { ScrollView, StyleSheet } from 'react-native';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';

type EmailCompletionListProps = { emails: readonly string[]; onPick: (email: string) => void };

export const EmailCompletionList = ({ emails, onPick }: EmailCompletionListProps) => (
  <ScrollView
    keyboardShouldPersistTaps="always"
    showsVerticalScrollIndicator={false}
    style={styles.list}
  >
    {emails.map((email) => (
      <Touchable key={email} label={email} style={styles.row} onPress={() => onPick(email)}>
        <Typography
          variant="body3M"
          fontSize={18}
          lineHeight={24}
          color="#7f7f7f"
          numberOfLines={1}
        >
          {email}
        </Typography>
      </Touchable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  list: { flex: 1, marginTop: 8 },
  row: { height: 44, justifyContent: 'center' },
});
