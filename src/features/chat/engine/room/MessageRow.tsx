import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Bubble } from '@/ui/components/chat';
import { Typography } from '@/ui/components/Typography';

import { useChatStyle } from './chatStyle';
import { DateSeparator } from './DateSeparator';
import { getAmpmDateString } from './dateTexts';
import { findSharpCorners, type ChatListMessage, type Neighbours } from './listMessages';

type MessageRowProps = {
  item: ChatListMessage;
  neighbours: Neighbours;
  /** The partner's, beside the last bubble of what they said in one go. */
  avatar?: ReactNode;
};

/** A speech bubble with what belongs to it. */
export function MessageRow({ item, neighbours, avatar }: MessageRowProps) {
  const { messageBubble, messageText, messageDate } = useChatStyle();
  const { isMy, content, createdAt, shouldShowTime, shouldShowDate } = item;
  const { nextMessage, isNextContinuous } = neighbours;
  const sender = isMy ? 'sent' : 'received';
  const side = isMy ? styles.mine : styles.partners;
  const gapInRun = isMy ? 3 : 4;

  return (
    <>
      <View
        style={[
          styles.row,
          isMy && styles.myRow,
          { paddingBottom: isNextContinuous ? gapInRun : 20 },
        ]}
      >
        {!isMy && (
          <View style={styles.avatar}>
            {!isNextContinuous && avatar}
            {!isNextContinuous && shouldShowTime && <View style={styles.timeLine} />}
          </View>
        )}
        <View style={[styles.bubbles, side]}>
          <Bubble
            smallRadiusPosition={findSharpCorners(isMy, neighbours)}
            backgroundColor={messageBubble[sender].backgroundColor}
            textColor={messageText[sender].color}
          >
            {content ?? ''}
          </Bubble>
          {shouldShowTime && (
            <Typography
              color={messageDate.color}
              fontSize={12}
              lineHeight={16}
              align={isMy ? 'right' : 'left'}
              allowFontScaling={false}
              style={styles.time}
            >
              {getAmpmDateString(createdAt)}
            </Typography>
          )}
        </View>
      </View>
      {shouldShowDate && nextMessage && <DateSeparator date={new Date(nextMessage.createdAt)} />}
    </>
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
});
