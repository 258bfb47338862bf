const isAddress = (text: string) => /^https?:\/\/[^/]/.test(text);

/** Whether one letter was typed, replaced or deleted, and nothing pasted. */
function isOneLetter(text: string, textBefore: string): boolean {
  let start = 0;
  while (start < text.length && text[start] === textBefore[start]) start += 1;
  return Math.abs(text.length - textBefore.length) < 2 && textBefore.endsWith(text.slice(start + 1));
}

/**
 * The new text of a field that begins with a fixed prefix. A whole address that is pasted over it, or follows it, stands
 * alone. A letter changed within the prefix, or within such an address's own "https://", changes nothing.
 */
export function keepPrefix(prefix: string, text: string, textBefore: string): string {
  if (text.startsWith(prefix)) {
    const rest = text.slice(prefix.length);
    return isAddress(rest) ? rest : text;
  }
  const beginning = textBefore.startsWith(prefix) ? prefix : (/^https?:\/\//.exec(textBefore)?.[0] ?? '');
  if (!text.startsWith(beginning) && isOneLetter(text, textBefore)) return textBefore;
  return isAddress(text) ? text : prefix;
}
