import { getStoredObject } from '@/core/storage';

import { pathOf } from './linkRules';

/**
 * The sign-up goes on by itself at the screen it was left at. After a reload the browser's address
 * names that same screen, which would then stand there twice.
 */
export async function isSignupResumedAt(route: string): Promise<boolean> {
  const stack = await getStoredObject<{ name: string }[]>('signupFlowStack');
  const last = stack?.[1] && stack.at(-1);
  return last !== undefined && pathOf(last.name) === pathOf(route);
}
