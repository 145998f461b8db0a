import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type TextInput } from 'react-native';

import type { TextKey } from '@/core/i18n';
import { deviceKeyboard } from '@/platform/keyboard';
import { useTagNotification } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';

import { ClearButton } from './ClearButton';
import { ExploreTagReviewStarRatingSelector } from './ExploreTagReviewStarRatingSelector';
import { MirvoButton } from './MirvoButton';
import { MirvoTextInput } from './MirvoTextInput';
import { Typography } from './Typography';

export type TagReviewValue = { rating: number; comment: string };

type ExploreTagReviewProps = {
  /** A "new" review's stars were chosen before; only an "edit" can change them. */
  mode?: 'new' | 'edit';
  category: string;
  prevRating?: number;
  prevComment?: string;
  /** What the user wrote before the server refused it. */
  draft?: TagReviewValue;
  onPressDone: (review: TagReviewValue) => void;
};

const COMMENT_LENGTH = 50;
/** Sheet and keyboard move for this long. */
const MOVEMENT = 300;
const WARNING_PAUSE = 1000;

function refuseComment(comment: string): TextKey | undefined {
  if (comment.length > COMMENT_LENGTH) return '최대 {{value}}자까지 입력할 수 있어요.t';
  return /[\r\n]/.test(comment) ? '줄바꿈은 사용할 수 없습니다..t' : undefined;
}

/** Refuses what breaks the rules, says why, and takes nothing for a moment, so that it is read. */
function useComment(initialComment: string) {
  const { t } = useTranslation();
  const { open } = useTagNotification();
  const [comment, setComment] = useState(initialComment);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const handleChange = (next: string) => {
    if (pause.current !== undefined) return;
    const refusal = refuseComment(next);
    if (!refusal) {
      setComment(next);
      return;
    }
    open({ type: 'negative', message: t(refusal, { value: COMMENT_LENGTH }) });
    pause.current = setTimeout(() => {
      pause.current = undefined;
    }, WARNING_PAUSE);
  };

  return { comment, handleChange, clear: () => setComment('') };
}

/** The sheet in which a tag's stars are confirmed or changed, with a line about them. */
export function ExploreTagReviewComponent({
  mode = 'new',
  category,
  prevRating = 0,
  prevComment = '',
  draft = { rating: prevRating, comment: prevComment },
  onPressDone,
}: ExploreTagReviewProps) {
  const { t } = useTranslation();
  const field = useRef<TextInput>(null);
  const sending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [rating, setRating] = useState(draft.rating);
  const { comment, handleChange, clear } = useComment(draft.comment);
  const isUnchanged = mode === 'edit' && rating === prevRating && comment === prevComment;

  useEffect(() => {
    const focusing = setTimeout(() => field.current?.focus(), MOVEMENT);
    return () => clearTimeout(focusing);
  }, []);

  const handleDone = () => {
    if (sending.current !== undefined) return;
    deviceKeyboard.dismiss();
    sending.current = setTimeout(() => {
      sending.current = undefined;
      onPressDone({ rating, comment });
    }, MOVEMENT);
  };

  return (
    <View style={styles.column}>
      <ExploreTagReviewStarRatingSelector
        category={category}
        rating={rating}
        defaultScore={draft.rating || undefined}
        disabled={mode === 'new'}
        onChangeRating={setRating}
      />
      <MirvoTextInput
        ref={field}
        variant="bigBody3M"
        multiline
        autoCapitalize="none"
        value={comment}
        onChangeText={handleChange}
        placeholder={t('이유를 한 줄 남겨두면 궁합 딱 맞는 친구가 나를 먼저 발견할 수 있어요.t')}
        placeholderTextColor="gray-400"
        containerStyle={styles.field}
        right={comment !== '' && <ClearButton onPress={clear} style={styles.clear} />}
      />
      <Typography variant="caption1M" color="black-op-40" align="center" style={styles.notice}>
        {t('부적절한 욕설 및 불쾌감을 주는 표현은 경고없이 삭제될 수 있어요.t')}
      </Typography>
      <MirvoButton size="large" disabled={isUnchanged} onPress={handleDone} style={styles.button}>
        {t('등록하기.t')}
      </MirvoButton>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 16 },
  field: {
    marginTop: 20,
    minHeight: 72,
    alignItems: 'flex-start',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 20,
    backgroundColor: MirvoColor.Gray200,
  },
  clear: { marginLeft: 8, opacity: 0.4 },
  notice: { marginTop: 8 },
  button: { marginTop: 16 },
});
