/** Who and what in this world shows what. `GET /control` tells it. */
export const guide: Record<string, string> = {
  'ann@kivo.test': 'is live, has gems, a second channel and a full following page, and manages the chat of bob',
  'bob@kivo.test': 'is live; the second channel is suspended (CHA30033)',
  'tom@kivo.test': 'has a small channel, and follows nobody',
  'kit@kivo.test': 'is a minor',
  'ada@kivo.test': 'is an administrator and may watch hidden videos',
  'omar@kivo.test, zoe@kivo.test': 'sign in with Google and with Apple',
  'nell@kivo.test and eleven more': 'sign in with one of the six providers, whose pages list them',
  'sue@kivo.test, max@kivo.test': 'are suspended for 7 days and for good (MEM10029)',
  'wes@kivo.test, ray@kivo.test': 'have left (MEM10011; ray through Google, MEM10045)',
  'pim@kivo.test': 'has blocked as many channels as one may (CHA30048)',
  'zed@kivo.test': 'signs in to a suspended channel',
  'channel mia': 'streams for adults',
  'channel leo': 'streams in a category for Greater China alone (CHA43005)',
  'channel ned': 'has put ann and bob out (CHA30016)',
  'channel wes, channel zed': 'are deleted (CHA30015) and stopped (CHA30071)',
  'channel otto': 'takes no gems (ITE10000); its videos 301 to 312 each fail in another way',
};
