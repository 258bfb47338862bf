import { setStringAsync } from 'expo-clipboard';

/** Rejects when the system refuses. A browser allows it only while its page has the focus. */
export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}
