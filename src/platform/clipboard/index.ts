import { setStringAsync } from 'expo-clipboard';

/** Tells whether the text was copied: browsers may refuse it. `expo-clipboard` serves them too. */
export async function copyText(text: string): Promise<boolean> {
  try {
    return await setStringAsync(text);
  } catch {
    return false;
  }
}
