/**
 * The new text of a field that always begins with a fixed prefix. A whole address pasted behind the prefix replaces it,
 * and an edit within the prefix changes nothing.
 */
export function keepPrefix(prefix: string, text: string, textBefore: string): string {
  if (text.startsWith(prefix + prefix)) return text.slice(prefix.length);
  if (text.startsWith(prefix)) return text;
  return text.length >= prefix.length && textBefore.startsWith(prefix) ? textBefore : prefix;
}
