import { mkdirSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { run } from '../lib/processes.mjs';

const screen = `
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

export default function Screen() {
  const [presses, setPresses] = useState(0);
  return (
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Pressable role="button" onPress={() => setPresses(presses + 1)}>
        <Text>Pressed {presses} times</Text>
      </Pressable>
    </View>
  );
}
`;

const bundlerSettings = (packages: string) => `
const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
config.watchFolders = [${JSON.stringify(packages)}];
module.exports = config;
`;

/** Writes and exports an app of the same SDK that has one screen and nothing else; answers its folder. */
export async function exportBareApp(root: string): Promise<string> {
  const folder = join(root, '.cache/bare');
  const packages = join(root, 'node_modules');
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(join(folder, 'app'), { recursive: true });
  symlinkSync(packages, join(folder, 'node_modules'));
  const files = {
    'package.json': JSON.stringify({
      name: 'bare',
      main: 'expo-router/entry',
      dependencies: { expo: '*', 'expo-router': '*' },
    }),
    'app.json': JSON.stringify({
      expo: { name: 'bare', slug: 'bare', web: { output: 'single' }, plugins: ['expo-router'] },
    }),
    'metro.config.js': bundlerSettings(packages),
    'app/index.js': screen,
  };
  for (const [name, content] of Object.entries(files)) writeFileSync(join(folder, name), content);

  const { code, output } = await run(
    'expo',
    ['export', '-p', 'web', '--output-dir', 'dist', '--source-maps', 'external'],
    { cwd: folder, env: { CI: '1', EXPO_OFFLINE: '1' } },
  );
  if (code !== 0) throw new Error(`The bare app could not be exported:\n${output}`);
  return join(folder, 'dist');
}
