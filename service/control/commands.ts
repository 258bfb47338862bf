import type { Control } from './Control';

/** The names under which the functions of `Control` can be called from outside. */
export type Command = {
  [Name in keyof Control]: Control[Name] extends (...given: never[]) => unknown ? Name : never;
}[keyof Control];

/** Those that only look may also be asked with GET. */
export const readings: Command[] = ['channels', 'requests', 'mails', 'chatClients'];

export const commands: Command[] = [
  ...readings,
  'clearRequests',
  'refuse',
  'slow',
  'clearFaults',
  'expireTokens',
  'setTokenLife',
  'setCountry',
  'setVersionPolicy',
  'publishUpdate',
  'sendPush',
  'startStream',
  'endStream',
  'sendChat',
  'sendNotice',
  'giftGems',
  'suspendViewing',
  'flood',
  'stopRelay',
  'suspendMember',
  'providerToken',
];
