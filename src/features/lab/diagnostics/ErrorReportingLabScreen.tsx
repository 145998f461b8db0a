import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { reportBugsnag } from '@/core/crash';
import { showAlert } from '@/platform/alert';
import { crashReporter } from '@/platform/crash-reporting';
import { crashlytics } from '@/platform/crashlytics';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { LabScreenTemplate } from '../LabScreenTemplate';
import { MONOSPACED } from './monospaced';
import { TestButton } from './TestButton';

type Result = { label: string; status: 'success' | 'error'; message: string; timestamp: string };

type AddResult = (label: string, isSuccess: boolean, message: string) => void;

const STATUS_COLOR = '#607D8B';
const CRASHLYTICS_COLOR = '#FF6F00';
const DANGER_COLOR = '#D32F2F';

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Typography variant="bigBody2Sb" role="heading">
      {title}
    </Typography>
    {children}
  </View>
);

const confirmEnd = (title: string, message: string, onPress: () => void) =>
  showAlert(title, message, [
    { label: '취소', style: 'cancel' },
    { label: '실행', style: 'destructive', onPress },
  ]);

function BugsnagSection({ addResult }: { addResult: AddResult }) {
  const checkStatus = () => {
    const isStarted = crashReporter.isStarted();
    addResult('[Bugsnag] Status', isStarted, `isStarted: ${isStarted}, __DEV__: ${__DEV__}`);
  };
  const sendHandledError = () => {
    reportBugsnag(new Error('Lab: Bugsnag Handled Error Test'), {
      section: 'lab-test',
      values: { testType: 'handled-error', screen: 'ErrorReportingLab' },
    });
    addResult('[Bugsnag] Handled Error', true, 'reportBugsnag()로 전송 완료');
  };
  const notify = () => {
    if (!crashReporter.isStarted()) {
      return addResult('[Bugsnag] Notify', false, 'Bugsnag이 초기화되지 않음');
    }
    crashReporter.notify(new Error('Lab: Bugsnag Direct Notify Test'));
    return addResult('[Bugsnag] Notify', true, 'Bugsnag.notify() 직접 호출 완료');
  };
  return (
    <Section title="Bugsnag">
      <TestButton label="상태 확인" color={STATUS_COLOR} onPress={checkStatus} />
      <TestButton label="Handled Error 전송" onPress={sendHandledError} />
      <TestButton label="Bugsnag.notify() 직접 호출" onPress={notify} />
    </Section>
  );
}

function CrashlyticsSection({ addResult }: { addResult: AddResult }) {
  const checkStatus = () => {
    const isEnabled = crashlytics.isCollectionEnabled();
    addResult('[Crashlytics] Status', isEnabled, `collectionEnabled: ${isEnabled}`);
  };
  const recordError = () => {
    crashlytics.recordError(new Error('Lab: Crashlytics recordError Test'), 'LabTestError');
    addResult('[Crashlytics] recordError', true, 'recordError() 전송 완료');
  };
  const log = () => {
    crashlytics.log('Lab: Crashlytics log test message');
    addResult('[Crashlytics] Log', true, 'log() 호출 완료 (다음 크래시에 포함됨)');
  };
  const setAttributes = async () => {
    try {
      await crashlytics.setAttributes({
        testScreen: 'ErrorReportingLab',
        testTime: new Date().toISOString(),
      });
    } catch {
      return;
    }
    addResult('[Crashlytics] Attribute', true, 'setAttributes() 설정 완료');
  };
  const crash = () =>
    confirmEnd('Native Crash Test', 'crash()를 호출합니다. 앱이 즉시 종료됩니다.', () =>
      crashlytics.crash(),
    );
  return (
    <Section title="Crashlytics">
      <TestButton label="상태 확인" color={STATUS_COLOR} onPress={checkStatus} />
      <TestButton label="recordError 전송" color={CRASHLYTICS_COLOR} onPress={recordError} />
      <TestButton label="Log 기록" color={CRASHLYTICS_COLOR} onPress={log} />
      <TestButton
        label="setAttribute 설정"
        color={CRASHLYTICS_COLOR}
        onPress={() => void setAttributes()}
      />
      <TestButton label="Native Crash (앱 종료)" color={DANGER_COLOR} onPress={crash} />
    </Section>
  );
}

const throwUnhandled = () =>
  confirmEnd(
    'Unhandled Error Test',
    '처리되지 않은 예외를 던집니다. Bugsnag과 Crashlytics 모두에 수집되어야 합니다.',
    () => {
      throw new Error('Lab: Unhandled Error Test');
    },
  );

const ResultCard = ({ label, status, message, timestamp }: Result) => {
  const look = status === 'success' ? looks.success : looks.error;
  return (
    <View style={styles.card}>
      <View style={styles.cardTitle}>
        <View style={[styles.badge, { backgroundColor: look.background }]}>
          <Typography variant="caption2LinkSb" color={look.color}>
            {look.text}
          </Typography>
        </View>
        <Typography variant="caption1LinkSb" style={styles.label}>
          {label}
        </Typography>
        <Typography variant="caption2R" color="black-op-40" style={MONOSPACED}>
          {timestamp}
        </Typography>
      </View>
      <Typography variant="caption1M">{message}</Typography>
    </View>
  );
};

/** Shows whether failures of the app reach those who mend them. */
export function ErrorReportingLabScreen() {
  const [results, setResults] = useState<Result[]>([]);
  const addResult: AddResult = (label, isSuccess, message) => {
    const timestamp = new Date().toLocaleTimeString();
    const status = isSuccess ? 'success' : 'error';
    setResults((before) => [{ label, status, message, timestamp }, ...before]);
  };
  return (
    <LabScreenTemplate title="에러 리포팅 테스트">
      <BugsnagSection addResult={addResult} />
      <CrashlyticsSection addResult={addResult} />
      <Section title="Unhandled (위험)">
        <TestButton label="Unhandled Error 발생" color={DANGER_COLOR} onPress={throwUnhandled} />
      </Section>
      {results.length > 0 && (
        <Section title="Results">
          {results.map((result, index) => (
            <ResultCard key={results.length - index} {...result} />
          ))}
        </Section>
      )}
    </LabScreenTemplate>
  );
}

const looks = {
  success: { text: 'OK', color: '#2E7D32', background: '#C8E6C9' },
  error: { text: 'ERR', color: '#C62828', background: '#FFCDD2' },
} as const;

const styles = StyleSheet.create({
  section: { gap: 8, marginBottom: 12 },
  card: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: MirvoColor.Gray200 },
  cardTitle: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badge: { paddingHorizontal: 6, borderRadius: 4 },
  label: { flex: 1 },
});
