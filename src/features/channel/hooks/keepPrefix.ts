/**
 * What a field holds after typing, whose text begins with a fixed prefix. A whole address may be pasted behind it, and
 * an edit within it changes nothing.
 */
export function keepPrefix(prefix: string, text: string, textBefore: string): string {
  if (text.startsWith(prefix + prefix)) return text.slice(prefix.length);
  if (text.startsWith(prefix)) return text;
  return text.length >= prefix.length && textBefore.startsWith(prefix) ? textBefore : prefix;
}
