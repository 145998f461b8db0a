import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { Typography } from './Typography';

export type CountdownTimerHandle = { start: () => void; stop: () => void; reset: () => void };

type CountdownTimerProps = {
  durationInSeconds: number;
  onTimeOut?: () => void;
  autoStart?: boolean;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<CountdownTimerHandle>;
};

const ONE_SECOND = 1000;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "05:00" */
function formatRemaining(seconds: number): string {
  const shown = Math.max(0, seconds);
  return `${twoDigits(Math.floor(shown / 60))}:${twoDigits(shown % 60)}`;
}

export function CountdownTimer({
  durationInSeconds,
  onTimeOut,
  autoStart = true,
  textStyle,
  ref,
}: CountdownTimerProps) {
  const remaining = useRef(durationInSeconds);
  const [shown, setShown] = useState(durationInSeconds);
  // A new record is a new run: starting anew begins a whole second again.
  const [run, setRun] = useState(autoStart ? {} : undefined);

  const setRemaining = (seconds: number) => {
    remaining.current = seconds;
    setShown(seconds);
  };

  useImperativeHandle(ref, () => ({
    start: () => setRun({}),
    stop: () => setRun(undefined),
    reset: () => {
      setRun(undefined);
      setRemaining(durationInSeconds);
    },
  }));

  const countDown = useEffectEvent((seconds: number, stopTicker: () => void) => {
    setRemaining(remaining.current - seconds);
    if (remaining.current > 0) return;
    stopTicker();
    onTimeOut?.();
  });

  useEffect(() => {
    if (!run) return;
    let countedUntil = Date.now();
    const ticker = setInterval(() => {
      // Phones hold timers while another app is in front, such as the one that shows the code.
      const seconds = Math.max(1, Math.round((Date.now() - countedUntil) / ONE_SECOND));
      countedUntil += seconds * ONE_SECOND;
      countDown(seconds, stopTicker);
    }, ONE_SECOND);
    const stopTicker = () => clearInterval(ticker);
    return stopTicker;
  }, [run]);

  return (
    <Typography
      role="timer"
      fontFamily="PretendardMedium"
      fontSize={14}
      lineHeight={22}
      color="black-op-40"
      style={[styles.digits, textStyle]}
    >
      {formatRemaining(shown)}
    </Typography>
  );
}

const styles = StyleSheet.create({
  // Digits of one width, so that the text doesn't tremble from second to second.
  digits: { fontVariant: ['tabular-nums'] },
});
