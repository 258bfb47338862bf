/** A letter, a digit and a special character, beside whatever else. */
export const pwTypeRegex = /^(?=.*[A-Za-z])(?=.*[0-9])(?=.*[!@#$%^&*(),.?":{}|<>]).*$/;
export const pwLengthRegex = /^.{8,30}$/;

/** Captures what stands before the first "@". */
export const userNameEmailRegex = /^([^@]*)@/;

/** Whether three neighbours are the same, or rise by one each ("abc", "123"). */
export function checkStringHasIdenticalOrConsecutiveCharacter(text: string) {
  const codes = text.split('').map((character) => character.charCodeAt(0));
  return codes.some((code, index) =>
    [0, 1].some((step) => codes[index + 1] === code + step && codes[index + 2] === code + 2 * step),
  );
}

/** What every new password must keep to. `email` is the member's address. */
export function checkPassword(password: string, email = '') {
  const userName = userNameEmailRegex.exec(email)?.[1];
  return {
    isValidLengthAndCharacter: pwTypeRegex.test(password) && pwLengthRegex.test(password),
    hasIdenticalOrConsecutiveCharacters: checkStringHasIdenticalOrConsecutiveCharacter(password),
    isEmailExcluded: !userName || !password.includes(userName),
  };
}
