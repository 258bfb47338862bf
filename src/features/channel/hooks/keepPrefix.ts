const isAddress = (text: string) => /^https?:\/\/[^/]/.test(text);

/** How many letters two texts begin with alike. */
function countShared(text: string, textBefore: string): number {
  let count = 0;
  while (count < text.length && text[count] === textBefore[count]) count += 1;
  return count;
}

/** Whether one letter was typed, replaced or deleted, and nothing pasted. */
const isOneLetter = (text: string, textBefore: string) =>
  Math.abs(text.length - textBefore.length) < 2 && textBefore.endsWith(text.slice(countShared(text, textBefore) + 1));

/**
 * The new text of a field that begins with a fixed prefix. A whole address that is pasted over it, or follows it, stands
 * alone. A letter changed within the prefix, or within such an address's own "https://", changes nothing. If several
 * letters are deleted at once, as by a held key, the prefix comes back.
 */
export function keepPrefix(prefix: string, text: string, textBefore: string): string {
  if (text.startsWith(prefix)) {
    const rest = text.slice(prefix.length);
    return isAddress(rest) ? rest : text;
  }
  const hadPrefix = textBefore.startsWith(prefix);
  const shared = countShared(text, textBefore);
  const rest = text.slice(shared);
  // Not where the text differs right behind "https://": it may be a pasted address then, such as one without "www.".
  if (hadPrefix && isAddress(text.slice(0, shared)) && textBefore.endsWith(rest)) {
    // Of the name stays the longest end that the text still has.
    let name = rest && textBefore.slice(prefix.length);
    while (!text.endsWith(name)) name = name.slice(1);
    return prefix + name;
  }
  const beginning = hadPrefix ? prefix : (/^https?:\/\//.exec(textBefore)?.[0] ?? '');
  if (!text.startsWith(beginning) && isOneLetter(text, textBefore)) return textBefore;
  return isAddress(text) ? text : prefix;
}
