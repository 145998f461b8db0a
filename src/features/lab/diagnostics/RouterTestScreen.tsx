import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { ChipGroup } from '../ChipGroup';
import { LabScreenTemplate } from '../LabScreenTemplate';
import { LabTextInput } from '../LabTextInput';
import { MONOSPACED } from './monospaced';
import { resetPresets } from './resetPresets';
import {
  getPreviewLabel,
  isTargetMethod,
  methods,
  targetGroups,
  type RouterTest,
} from './routerMethods';
import { runRouterTest } from './runRouterTest';
import { ToggleChip } from './ToggleChip';
import { useRouterLog } from './useRouterLog';

const LAB_COLOR = '#7C3AED';
const ROUTER_COLOR = '#2563EB';
const TARGET_COLOR = '#059669';

const initialTest: RouterTest = {
  method: 'navigate',
  target: 'main/home',
  withAnchor: false,
  dangerouslySingular: false,
  count: '1',
  preset: 'home-suspension',
  paramKey: 'testKey',
  paramValue: 'testValue',
};

const asChoices = <Value extends string>(values: readonly Value[]) =>
  values.map((value) => ({ label: value, value }));

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Typography variant="body2Sb" role="heading">
      {title}
    </Typography>
    {children}
  </View>
);

type PartProps = { test: RouterTest; change: (fields: Partial<RouterTest>) => void };

const TargetSections = ({ test, change }: PartProps) => (
  <>
    <Section title="Target Screen">
      {targetGroups.map(({ title, targets }) => (
        <View key={title} style={styles.group}>
          <Typography variant="caption2R" color="black-op-40">
            {title}
          </Typography>
          <ChipGroup
            choices={asChoices<string>(targets)}
            selected={test.target}
            selectedColor={TARGET_COLOR}
            onSelect={(target) => change({ target })}
          />
        </View>
      ))}
    </Section>
    <Section title="Options">
      <View style={styles.row}>
        {(['withAnchor', 'dangerouslySingular'] as const).map((option) => (
          <ToggleChip
            key={option}
            label={option}
            value={test[option]}
            onToggle={() => change({ [option]: !test[option] })}
          />
        ))}
      </View>
    </Section>
  </>
);

type ParameterProps = {
  name: string;
  value: string;
  placeholder: string;
  isNumber?: boolean;
  onChange: (text: string) => void;
};

const Parameter = ({ name, value, placeholder, isNumber, onChange }: ParameterProps) => (
  <View style={styles.row}>
    <Typography variant="caption1M" style={styles.name}>
      {name}
    </Typography>
    <LabTextInput
      value={value}
      placeholder={placeholder}
      keyboardType={isNumber ? 'number-pad' : undefined}
      containerStyle={styles.field}
      onChangeText={onChange}
    />
  </View>
);

function Arguments({ test, change }: PartProps) {
  if (isTargetMethod(test.method)) return <TargetSections test={test} change={change} />;
  switch (test.method) {
    case 'dismiss':
      return (
        <Section title="Parameters">
          <Parameter
            name="count"
            value={test.count}
            placeholder="1"
            isNumber
            onChange={(count) => change({ count })}
          />
        </Section>
      );
    case 'reset':
      return (
        <Section title="Reset Preset">
          <ChipGroup
            choices={resetPresets}
            selected={test.preset}
            selectedColor={LAB_COLOR}
            onSelect={(preset) => change({ preset })}
          />
        </Section>
      );
    case 'setParams':
      return (
        <Section title="Parameters">
          <Parameter
            name="key"
            value={test.paramKey}
            placeholder="key"
            onChange={(paramKey) => change({ paramKey })}
          />
          <Parameter
            name="value"
            value={test.paramValue}
            placeholder="value"
            onChange={(paramValue) => change({ paramValue })}
          />
        </Section>
      );
    default:
      return null;
  }
}

/** Makes one call of the router with chosen arguments and shows what it did. */
export function RouterTestScreen() {
  const [test, setTest] = useState(initialTest);
  const { lines, addLine } = useRouterLog();
  const change = (fields: Partial<RouterTest>) => setTest((before) => ({ ...before, ...fields }));
  return (
    <LabScreenTemplate
      title="라우터 API 테스트"
      cta={{ label: getPreviewLabel(test), onPress: () => void runRouterTest(test, addLine) }}
    >
      <Section title="Method">
        <ChipGroup
          choices={asChoices(methods)}
          selected={test.method}
          selectedColor={test.method === 'reset' ? LAB_COLOR : ROUTER_COLOR}
          onSelect={(method) => change({ method })}
        />
      </Section>
      <Arguments test={test} change={change} />
      <Section title="Log">
        <View style={styles.log}>
          {lines.length === 0 && (
            <Typography variant="caption2R" color="white-op-60">
              Execute a method to see logs here
            </Typography>
          )}
          {lines.map((line, index) => (
            <Typography
              key={lines.length - index}
              variant="caption2R"
              color="white"
              style={MONOSPACED}
            >
              {line}
            </Typography>
          ))}
        </View>
      </Section>
    </LabScreenTemplate>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8, marginBottom: 8 },
  group: { gap: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { width: 48 },
  field: { flex: 1 },
  log: { gap: 2, minHeight: 80, padding: 12, borderRadius: 8, backgroundColor: MirvoColor.Gray900 },
});
