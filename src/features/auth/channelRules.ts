/** Latin, Chinese, Korean, Japanese and Thai letters, digits, "-" and "_". */
const nicknameCharacters = String.raw`A-Za-z0-9\u4E00-\u9FFF\uAC00-\uD7A3\u3131-\u3163\u3040-\u309F\u30A0-\u30FF\u0E00-\u0E7F_-`;

/** What a channel's id and nickname may be, beside what the server has to say. */
export const regx = {
  channel: { length: /^.{4,15}$/, type: /^[A-Za-z0-9]*$/ },
  nickname: { length: /^.{2,20}$/, type: new RegExp(`^[${nicknameCharacters}]{2,20}$`) },
};

const errors = {
  channel: { length: 'membership.channelLengthError', type: 'membership.channelCharacterError' },
  nickname: { length: 'membership.nicknameLengthError', type: 'accountmanagement.nicknameCharacterError' },
} as const;

/** What counts of a typed id or nickname: phones add a blank to a word that they have suggested. */
export const toName = (text: string) => text.trimEnd();

/** The key of the text that tells what is wrong with an id or a nickname, if anything is. */
export function findNameError(kind: keyof typeof regx, text: string) {
  const broken = (['length', 'type'] as const).find((rule) => !regx[kind][rule].test(toName(text)));
  return broken && errors[kind][broken];
}
