// The test is about the router's own operations, and about how they fail.
// eslint-disable-next-line no-restricted-imports
import { router } from 'expo-router';

import { showAlert } from '@/platform/alert';

import { handleReset, resetPresets } from './resetPresets';
import { getOptions, getPreviewLabel, isTargetMethod, type RouterTest } from './routerMethods';

async function run(test: RouterTest, addLine: (text: string) => void): Promise<void> {
  const { method } = test;
  if (isTargetMethod(method)) return router[method](test.target, getOptions(test));
  switch (method) {
    case 'back':
    case 'dismissAll':
      return router[method]();
    case 'dismiss':
      return router.dismiss(Number(test.count) || undefined);
    case 'canGoBack':
    case 'canDismiss': {
      const answer = String(router[method]());
      addLine(`  => ${answer}`);
      return showAlert(method, answer);
    }
    case 'setParams':
      router.setParams({ [test.paramKey]: test.paramValue });
      return addLine('  => done');
    case 'reset': {
      const preset = resetPresets.find(({ value }) => value === test.preset);
      return preset && handleReset({ appRouter: router, state: preset.state });
    }
  }
}

/** Makes the call and writes down what came of it. */
export async function runRouterTest(
  test: RouterTest,
  addLine: (text: string) => void,
): Promise<void> {
  addLine(getPreviewLabel(test));
  try {
    await run(test, addLine);
  } catch (error) {
    addLine(`  ERROR: ${error instanceof Error ? error.message : String(error)}`);
  }
}
