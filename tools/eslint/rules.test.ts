/** @jest-environment node */
import { join } from 'node:path';

import * as parser from '@typescript-eslint/parser';
import { RuleTester } from 'eslint';

import local from './index';

const root = join(__dirname, '../..');
const at = (path: string) => join(root, path);

const tester = new RuleTester({ languageOptions: { parser } });

tester.run('layers', local.rules.layers, {
  valid: [
    { filename: at('src/features/chat/Room.tsx'), code: `import '@/ui/components/Button'` },
    { filename: at('src/features/home/a.ts'), code: `import '@/features/store/a'` },
    { filename: at('src/features/store/a.test.ts'), code: `import '@/features/home/a'` },
    { filename: at('src/app/Root.tsx'), code: `import '@/features/chat/Room'` },
    { filename: at('src/core/session/a.ts'), code: `import '../api'; import '@/platform/storage'` },
    { filename: at('src/core/a.ts'), code: `import 'ui'; import '@/assets/a.png'` },
    { filename: at('backend/a.ts'), code: `import type { A } from '../src/core/api/records/a'` },
    { filename: at('src/core/a.test.ts'), code: `import '../../backend/server'` },
    { filename: at('src/core/__tests__/a.ts'), code: `import '../../../backend/server'` },
    { filename: at('e2e/a.ts'), code: `import '../backend/server'` },
  ],
  invalid: [
    ['src/core/session/a.ts', `import { a } from '@/ui/a'`, 'upward'],
    ['src/ui/a.ts', `import type { A } from '../features/a'`, 'upward'],
    ['src/features/home/b.ts', `export * from '@/app/a'`, 'upward'],
    ['src/features/visitors/a.ts', `import 'react'`, 'unplaced'],
    ['src/features/a.ts', `import 'react'`, 'unplaced'],
    ['src/helpers/a.ts', `import 'react'`, 'unplaced'],
    ['src/core/a.ts', `import '../../scripts/a'`, 'outside'],
    ['src/core/a.ts', `type A = import('@/ui/a').A`, 'upward'],
    ['src/features/store/a.ts', `import '@/features/home/a'`, 'circle'],
    ['src/people/a.ts', `import '@/features/home/a'`, 'upward'],
    ['src/platform/a/index.ts', `const a = import('@/core/a')`, 'upward'],
    ['src/core/a.ts', `import '../../backend/a'`, 'outside'],
    ['backend/a.ts', `import '../src/core/api/recordsOther'`, 'foreign'],
    ['backend/a.ts', `import '../tools/a'`, 'foreign'],
  ].map(([file = '', code = '', messageId]) => ({
    filename: at(file),
    code,
    errors: [{ messageId }],
  })),
});

tester.run('vendor-imports', local.rules['vendor-imports'], {
  valid: [
    { filename: at('src/ui/a.ts'), code: `import 'react-native-svg'; import '@/a'; import './b'` },
    { filename: at('src/platform/iap/index.ts'), code: `import 'expo-iap'` },
    { filename: at('src/core/a.ts'), code: `import type { A } from '@sendbird/chat'` },
    { filename: at('src/core/a.ts'), code: `const a = () => import('libphonenumber-js/min')` },
    { filename: at('src/platform/map/index.web.tsx'), code: `import 'leaflet/dist/leaflet.css'` },
  ],
  invalid: [
    ['src/features/a.ts', `import * as Iap from 'expo-iap'`, 'vendor'],
    ['src/core/a.ts', `const a = import('@braze/react-native-sdk')`, 'vendor'],
    ['src/core/a.ts', `import { parse } from 'libphonenumber-js/min'`, 'onDemand'],
    ['src/platform/map/index.web.tsx', `import L from 'leaflet'`, 'onDemand'],
  ].map(([file = '', code = '', messageId]) => ({
    filename: at(file),
    code,
    errors: [{ messageId }],
  })),
});

tester.run('no-secrets-in-logs', local.rules['no-secrets-in-logs'], {
  valid: [
    `console.warn('no token', Boolean(accessToken), !phone, token === undefined)`,
    `userEvent.log('click_phone', { has_token: true, step: 2 })`,
    `save(accessToken)`,
    'reportBugsnag(error, logPrefix("initToken", `refresh token error`))',
  ],
  invalid: [
    'console.error(`failed: ${session.accessToken}`)',
    `userEvent.log('sign_in', { phoneNumber })`,
    `userEvent.log('sign_in', { user: { email: value } })`,
    `reportBugsnag(error, logPrefix('initToken', refreshToken ?? 'none'))`,
    `logger.info(JSON.stringify({ ...phone }))`,
  ].map((code) => ({ code, errors: [{ messageId: 'secret' }] })),
});

const typedTester = new RuleTester({
  languageOptions: {
    parser,
    parserOptions: {
      ecmaFeatures: { jsx: true },
      projectService: { allowDefaultProject: ['case.tsx'], defaultProject: 'tsconfig.json' },
      tsconfigRootDir: root,
    },
  },
});

const screen = (body: string) => ({
  name: body,
  filename: at('case.tsx'),
  code: `
    import type { ReactNode } from 'react';
    import { Text, View } from 'react-native';
    declare const t: (key: string) => string;
    declare const count: number;
    declare const Button: (props: { children: string }) => ReactNode;
    declare const Box: (props: { children?: ReactNode }) => ReactNode;
    export const Screen = ({ children }: { children: ReactNode }) => ${body};
  `,
});

typedTester.run('text-inside-text', local.rules['text-inside-text'], {
  valid: [
    `<Text>확인 {count} {t('확인.t')}</Text>`,
    `<Text><>확인</></Text>`,
    `<Button>{t('확인.t')}</Button>`,
    `<View>{children} {count > 0 && <Text>{count}</Text>} {/* why */}</View>`,
    `<div>확인</div>`,
  ].map(screen),
  invalid: [
    [`<View>확인</View>`, 'bare'],
    [`<View><>확인</></View>`, 'bare'],
    [`<Box>{t('확인.t')}</Box>`, 'bare'],
    [`<View>{count > 0 ? count : null}</View>`, 'bare'],
    [`<View>{count && <Text>{count}</Text>}</View>`, 'leaking'],
  ].map(([body = '', messageId]) => ({ ...screen(body), errors: [{ messageId }] })),
});
