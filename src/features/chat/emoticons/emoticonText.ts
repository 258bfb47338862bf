/** How an emoticon stands in a text that is sent. */
export type EmoticonToken = `{:${string}:}`;

/** A piece of a text: plain, or an emoticon's whole token with the keyword in it. */
export interface TextPiece {
  text: string;
  keyword?: string;
}

const TOKEN = /(\{:[^:]*:\})/;
const KEYWORD = /^\{:([^:]*):\}$/;
const UNFINISHED_TOKEN = /\{:[^:\s]*:?$/;
const REST_OF_TOKEN = /^\{:\S*$/;

/**
 * Cuts a text around its emoticons. An unfinished token at the end is left out, unless words stand before it or a blank
 * in it shows that it was typed by hand.
 */
export function cutAroundEmoticons(text: string): TextPiece[] {
  const pieces = text
    .split(TOKEN)
    .filter(Boolean)
    .map((text) => ({ text, keyword: KEYWORD.exec(text)?.[1] }));
  const last = pieces.at(-1);
  if (last?.keyword === undefined && REST_OF_TOKEN.test(last?.text ?? '')) pieces.pop();
  return pieces;
}

/** As `cutAroundEmoticons`, for the chat: there a token that was cut off isn't shown behind words either. */
export const toPieces = (text: string) => cutAroundEmoticons(text.replace(UNFINISHED_TOKEN, ''));

const characters: Record<string, string> = { amp: '&', lt: '<', gt: '>', nbsp: ' ', quot: '"' };

const decode = (html: string) => html.replace(/&(amp|lt|gt|nbsp|quot);/g, (_, name: string) => characters[name]!);

/**
 * The text that goes out for what an editor holds: characters as typed, pictures as tokens, each line end as one blank.
 * Only a "<" that could open a tag is left out, since other applications may draw the text as HTML.
 *
 * Editors write a line as a `div`, and an empty one with a `br` in it that stands for nothing.
 */
export function toSentText(html: string, getKeyword: (address: string) => string): string {
  const toToken = (picture: string): EmoticonToken => {
    const address = /\ssrc=(["'])(.*?)\1/i.exec(picture)?.[2] ?? '';
    return `{:${getKeyword(decode(address))}:}`;
  };
  const typed = html
    .replace(/<img\s[^>]*>/gi, toToken)
    .replace(/<br\s*\/?>(?=<\/div>)/gi, '')
    .replace(/<\/div><div>|<\/?div>|<br\s*\/?>/gi, '\n')
    .replace(/<[a-z/!?][^>]*>/gi, '');
  return decode(typed)
    .replace(/\r\n|[\r\n\u2028\u2029]/g, ' ')
    .replace(/<+(?=[a-z/!?])/gi, '')
    .trim();
}
