import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button, ButtonGroup, Wrap, type ButtonProps } from '@/ui/components/chat';
import { Typography } from '@/ui/components/Typography';

import { useChatStyle } from './chatStyle';

type ChatRoomNoticeProps = Pick<ButtonProps, 'isLoading' | 'isDisabled' | 'variant' | 'onPress'> & {
  title: string;
  description?: string;
  /** Without it there is no main button. */
  buttonText?: string;
  illustration?: ReactNode;
  /** Stand before the main button. */
  extraButtons?: ReactNode;
  hideButtonGroup?: boolean;
  buttonSize?: ButtonProps['size'];
  buttonBackgroundColor?: string;
};

/** A box that tells what has become of a chat. */
export function ChatRoomNotice({
  title,
  description,
  buttonText,
  illustration,
  extraButtons,
  hideButtonGroup = false,
  buttonSize,
  buttonBackgroundColor,
  ...buttonProps
}: ChatRoomNoticeProps) {
  const { noticeContainer, noticeDescription, noticeButton } = useChatStyle();
  return (
    <View style={[styles.box, noticeContainer]}>
      {illustration ? <View style={styles.illustration}>{illustration}</View> : null}
      <Wrap noFlex style={styles.text}>
        <Typography variant="subtitleSb" align="center">
          {title}
        </Typography>
      </Wrap>
      {description ? (
        <Wrap noFlex style={styles.text}>
          <Typography variant="body3M" align="center" color={noticeDescription.color}>
            {description}
          </Typography>
        </Wrap>
      ) : null}
      {!hideButtonGroup && (
        <ButtonGroup direction="column" padding="8px 16px">
          {extraButtons}
          {buttonText ? (
            <Button
              {...buttonProps}
              size={buttonSize}
              backgroundColor={buttonBackgroundColor ?? noticeButton.backgroundColor}
            >
              {buttonText}
            </Button>
          ) : null}
        </ButtonGroup>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingTop: 20, paddingBottom: 8, borderRadius: 12 },
  illustration: {
    width: 120,
    height: 120,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { paddingBottom: 12 },
});
