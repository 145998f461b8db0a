import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';

import { Bubble } from '@/ui/components/chat';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { getAmpmDateString } from '../../parts/dateTexts';
import { DateSeparator } from './DateSeparator';
import { findSharpCorners, type ChatListMessage, type Neighbours } from './listMessages';
import { UnsentLine } from './UnsentLine';

const sentLook = { backgroundColor: MirvoColor.MirvoDeepPurple, textColor: MirvoColor.White };
const receivedLook = { backgroundColor: MirvoColor.Gray200, textColor: MirvoColor.Black };

type MessageRowProps = {
  item: ChatListMessage;
  neighbours: Neighbours;
  /** The partner's, beside the last bubble of what they said in one go. */
  avatar?: ReactNode;
};

/** What the sides of the screen tell those who see them. Phones read one text, browsers a group's name. */
const spokenAs = (sender: string, content: string, time: string) =>
  Platform.OS === 'web'
    ? { role: 'group' as const, 'aria-label': sender }
    : { accessible: true, 'aria-label': [sender, content, time].join(', ') };

/** A speech bubble with what belongs to it. */
export function MessageRow({ item, neighbours, avatar }: MessageRowProps) {
  const { t } = useTranslation();
  const { isMy, content, createdAt, shouldShowTime, shouldShowDate, state, requestId } = item;
  const { nextMessage, isNextContinuous } = neighbours;
  const { backgroundColor, textColor } = isMy ? sentLook : receivedLook;
  const side = isMy ? styles.mine : styles.partners;
  const isUnsent = state === 'failed' && requestId !== undefined;
  const gapInRun = isMy ? 3 : 4;
  const time = getAmpmDateString(createdAt);

  return (
    // One box: an inverted list would draw two in reverse.
    <View>
      <View
        style={[
          styles.row,
          isMy && styles.myRow,
          { paddingBottom: isNextContinuous || isUnsent ? gapInRun : 20 },
        ]}
      >
        {!isMy && (
          <View style={styles.avatar}>
            {!isNextContinuous && avatar}
            {!isNextContinuous && shouldShowTime && <View style={styles.timeLine} />}
          </View>
        )}
        <View
          {...spokenAs(isMy ? t('보낸 메시지.t') : t('받은 메시지.t'), content ?? '', time)}
          style={[styles.bubbles, side, state === 'pending' && styles.pending]}
        >
          <Bubble
            smallRadiusPosition={findSharpCorners(isMy, neighbours)}
            backgroundColor={backgroundColor}
            textColor={textColor}
          >
            {content ?? ''}
          </Bubble>
          {shouldShowTime && !isUnsent && (
            <Typography
              color={MirvoColor.BlackOp40}
              fontSize={12}
              lineHeight={16}
              align={isMy ? 'right' : 'left'}
              allowFontScaling={false}
              style={styles.time}
            >
              {time}
            </Typography>
          )}
        </View>
      </View>
      {isUnsent && <UnsentLine requestId={requestId} />}
      {shouldShowDate && nextMessage && <DateSeparator date={new Date(nextMessage.createdAt)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  myRow: { justifyContent: 'flex-end' },
  avatar: { width: 40, justifyContent: 'flex-end' },
  bubbles: { flex: 0.9 },
  mine: { alignItems: 'flex-end' },
  partners: { alignItems: 'flex-start' },
  time: { height: 16, marginTop: 4, minWidth: '30%' },
  timeLine: { height: 20 },
  pending: { opacity: 0.5 },
});
