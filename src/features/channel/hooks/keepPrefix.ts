const isAddress = (text: string) => /^https?:\/\/[^/]/.test(text);

/** Whether something was deleted or one letter typed, and nothing pasted. */
function isByHand(text: string, textBefore: string): boolean {
  let start = 0;
  while (start < text.length && text[start] === textBefore[start]) start += 1;
  return textBefore.endsWith(text.slice(start + 1));
}

/**
 * The new text of a field that begins with a fixed prefix. An edit within the prefix changes nothing, but a whole address
 * that is pasted over it, or follows it, stands alone.
 */
export function keepPrefix(prefix: string, text: string, textBefore: string): string {
  if (text.startsWith(prefix)) {
    const rest = text.slice(prefix.length);
    return isAddress(rest) ? rest : text;
  }
  const hadPrefix = textBefore.startsWith(prefix);
  if (isAddress(text) && !(hadPrefix && isByHand(text, textBefore))) return text;
  return hadPrefix && text.length >= prefix.length ? textBefore : prefix;
}
