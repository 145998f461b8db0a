import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountdownTimer, type CountdownTimerHandle } from '@/ui/components/CountdownTimer';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { PinInput, type PinInputHandle } from '@/ui/components/PinInput';
import { Typography } from '@/ui/components/Typography';

import { Sheet, Specimen } from '../Specimen';

function Code() {
  const handle = useRef<PinInputHandle>(null);
  const [log, setLog] = useState<string[]>([]);
  const note = (entry: string) => setLog((entries) => [...entries, entry]);
  return (
    <View style={styles.column}>
      <PinInput
        ref={handle}
        length={4}
        textContentType="oneTimeCode"
        autoComplete="sms-otp"
        onChangeCode={(code) => note(`changed "${code}"`)}
        onFilled={(code) => note(`filled ${code}`)}
      />
      <View style={styles.row}>
        <MirvoButton size="small" onPress={() => handle.current?.reset()}>
          reset
        </MirvoButton>
        <MirvoButton size="small" onPress={() => handle.current?.setCode('12a3')}>
          {'setCode("12a3")'}
        </MirvoButton>
      </View>
      <Typography variant="caption2R">{log.slice(-4).join(' · ')}</Typography>
    </View>
  );
}

function Countdown() {
  const handle = useRef<CountdownTimerHandle>(null);
  const [timeOuts, setTimeOuts] = useState(0);
  return (
    <View style={styles.row}>
      <CountdownTimer
        ref={handle}
        durationInSeconds={5}
        autoStart={false}
        onTimeOut={() => setTimeOuts((count) => count + 1)}
      />
      {(['start', 'stop', 'reset'] as const).map((operation) => (
        <MirvoButton key={operation} size="small" onPress={() => handle.current?.[operation]()}>
          {operation}
        </MirvoButton>
      ))}
      <Typography variant="caption2R">time-outs: {timeOuts}</Typography>
    </View>
  );
}

const ignore = () => undefined;

export default function Codes() {
  return (
    <Sheet>
      <Specimen name="PinInput, four digits of a text message">
        <Code />
      </Specimen>
      <Specimen name="PinInput with an error">
        <PinInput length={4} hasError autoFocus={false} initialValue="1234" onChangeCode={ignore} />
      </Specimen>
      <Specimen name="PinInput, three digits of a height">
        <PinInput length={3} autoFocus={false} initialValue="17" onChangeCode={ignore} />
      </Specimen>
      <Specimen name="CountdownTimer">
        <CountdownTimer durationInSeconds={300} />
      </Specimen>
      <Specimen name="CountdownTimer by hand">
        <Countdown />
      </Specimen>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
