import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';

import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useCommunityIdentity } from '@/features/community/core';
import { CommunityUserInfo } from '@/features/community/parts/CommunityUserInfo';
import { formatMentionNickname } from '@/features/community/parts/formatMention';
import { textFocus } from '@/platform/text-focus';
import { MirvoTextInput } from '@/ui/components/MirvoTextInput';
import { Touchable } from '@/ui/components/Touchable';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { useTextLimitToast } from '@/ui/hooks/useTextLimitToast';
import { CommunitySendArrowIcon } from '@/ui/icons';
import { MirvoColor } from '@/ui/tokens/colors';

import { useCommunityDetailContext } from '../CommunityDetailProvider';
import { CommentTargetBanner } from './CommentTargetBanner';
import { composeComment, MAX_COMMENT_LENGTH, normalizeComment, withoutSent } from './commentText';

/** Where the user writes comments, and sees as whom. */
export function CommunityDetailCommentInput() {
  const { t } = useTranslation();
  const { gender } = useSession();
  const detail = useCommunityDetailContext();
  const { inputRef, focusInput, answerTargets } = detail;
  const { mentionTarget, replyTarget } = answerTargets;
  const { nickname, personality } = useCommunityIdentity({ initialCategoryId: detail.categoryId });
  const [isFocused, setIsFocused] = useState(false);
  const [isSending, setIsSending] = useState(false);
  /** The next comment may be begun while one is being sent. */
  const hasWrittenOn = useRef(false);
  const text = useTextLimitToast({
    maxLength: MAX_COMMENT_LENGTH,
    message: t('더 이상 입력할 수 없습니다.t'),
    normalize: normalizeComment,
  });

  useFocusedBackHandler(() => {
    if (!isFocused) return false;
    inputRef.current?.blur();
    return true;
  });

  const send = async () => {
    const sent = text.value;
    hasWrittenOn.current = false;
    setIsSending(true);
    try {
      const content = composeComment(sent, mentionTarget?.nickname);
      await detail.handleCreateComment(content, replyTarget?.id);
    } catch {
      // The user has been told, and can try again with the same text.
      return;
    } finally {
      setIsSending(false);
    }
    text.setValue((latest) => withoutSent(latest, sent));
    if (!detail.clearAnswered(answerTargets) || hasWrittenOn.current) return;
    await sleep(200);
    inputRef.current?.blur();
  };

  const pickPersonality = async () => {
    const outcome = await personality?.openPicker();
    await sleep(outcome?.action === 'selected' ? 350 : 50);
    focusInput();
  };

  const mention = formatMentionNickname(mentionTarget?.nickname);
  const canSend = text.value.trim() !== '' && !isSending;
  return (
    <View style={styles.bar} {...textFocus.besideField}>
      {mention !== undefined && (
        <CommentTargetBanner mention={mention} onClose={detail.clearAnswerTargets} />
      )}
      <MirvoTextInput
        ref={inputRef}
        value={text.value}
        onChangeText={(typed) => {
          hasWrittenOn.current = true;
          text.handleChange(typed);
        }}
        onFocus={() => setIsFocused(true)}
        onBlur={(event) => {
          if (textFocus.hasLeft(event)) setIsFocused(false);
        }}
        multiline
        autoCapitalize="none"
        placeholder={t('욕 ∙ 성적 표현, SNS 기재 금지.t')}
        containerStyle={styles.field}
        inputStyle={styles.text}
      />
      {isFocused && (
        <View style={styles.writer}>
          <CommunityUserInfo.Horizontal
            gender={gender ?? 'M'}
            nickname={nickname}
            personalityTypeTag={personality?.typeTag ?? ''}
            personalityChipShowChevron={personality?.enabledPicker}
            personalityChipOnPress={
              personality?.enabledPicker ? () => void pickPersonality() : undefined
            }
            containerStyle={styles.identity}
          />
          <Touchable
            label={t('댓글 등록.t')}
            disabled={!canSend}
            hitSlop={8}
            onPress={() => void send()}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <CommunitySendArrowIcon
              width={32}
              color={canSend ? MirvoColor.MirvoPurple : MirvoColor.Gray400}
            />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: MirvoColor.BlackOp05,
    backgroundColor: MirvoColor.White,
  },
  field: {
    minHeight: 44,
    maxHeight: 220,
    borderRadius: 12,
    backgroundColor: MirvoColor.Gray200,
  },
  text: { paddingHorizontal: 12, paddingVertical: 11 },
  writer: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 8 },
  identity: { flex: 1 },
  pressed: { opacity: 0.7 },
});
