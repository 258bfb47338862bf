import type { Control } from './Control';

type Commands = Omit<Control, 'faults' | 'log'>;

interface Command<Argument> {
  does: string;
  /** The fields of the command's argument; "?" marks those that may be left out. */
  takes?: string;
  example?: Argument;
}

/** What `GET /control` says of each command. The examples work in the seeded world. */
export const commands: { [Name in keyof Commands]: Command<Parameters<Commands[Name]>[0]> } = {
  channels: { does: 'Lists the live channels, most watched first.' },
  requests: {
    does: 'Lists the latest requests to the API, oldest first.',
    takes: 'path?',
    example: { path: '/member/me' },
  },
  clearRequests: { does: 'Empties that list.' },
  mails: {
    does: 'Lists the mails that were sent, with their one-time codes.',
    takes: 'email?',
    example: { email: 'ann@kivo.test' },
  },
  refuse: {
    does: 'Refuses the next requests to an endpoint. A "*" at the end of the path takes all that begins so.',
    takes: 'path, code, times? (1), method?, statusCode?, message?, data?',
    example: { path: '/channel/*', code: 'CHA30015', times: 2 },
  },
  loseAnswer: {
    does: 'Does what the next requests to an endpoint ask, and loses the answers.',
    takes: 'path, times? (1), method?',
    example: { path: '/item/gem/gift-gem' },
  },
  slow: {
    does: 'Delays each answer of an endpoint, until it is told 0.',
    takes: 'path, milliseconds, method?',
    example: { path: '/main/*', milliseconds: 2000 },
  },
  clearFaults: { does: 'Ends all refusals, losses and delays.' },
  expireTokens: { does: 'Treats all access tokens that are out as expired.' },
  setTokenLife: { does: 'Sets how long access tokens live from now on.', takes: 'seconds', example: { seconds: 60 } },
  setCountry: {
    does: 'Moves the phone to another country, from its next start on.',
    takes: 'countryCode',
    example: { countryCode: 'TH' },
  },
  setVersionPolicy: {
    does: 'Decides at the next start whether this version may run and whether it sells gems.',
    takes: 'isActive?, isInAppPayments?, androidLink?, iosLink?',
    example: { isActive: false },
  },
  publishUpdate: {
    does: 'Offers a new script bundle to every application that asks.',
    takes: 'label, isMandatory',
    example: { label: 'v2', isMandatory: true },
  },
  sendPush: {
    does: 'Sends a push message: that a channel is live, or one of your own.',
    takes: 'channelId or message, clientId? (one device alone)',
    example: { channelId: 'ann' },
  },
  startStream: { does: 'Starts a stream and tells the followers.', takes: 'channelId', example: { channelId: 'tom' } },
  endStream: {
    does: 'Ends a stream.',
    takes: 'channelId, reason? (ended, forced or suspended)',
    example: { channelId: 'ann', reason: 'ended' },
  },
  setShortestReplay: {
    does: 'Sets how long a stream must last to leave a replay: ten minutes at first.',
    takes: 'seconds',
    example: { seconds: 10 },
  },
  sendChat: {
    does: 'Says something in the chat of a channel.',
    takes: 'channelId, viewerId, text',
    example: { channelId: 'ann', viewerId: 'bob', text: 'Hello' },
  },
  sendNotice: {
    does: 'Shows a line of the streamer that stands out from the chat.',
    takes: 'channelId, text, kind (notice or warning)',
    example: { channelId: 'ann', text: 'Back in five minutes', kind: 'notice' },
  },
  suspendViewing: {
    does: 'Tells a member, wherever they watch, that they may no longer.',
    takes: 'viewerId',
    example: { viewerId: 'tom' },
  },
  giftGems: {
    does: 'Gives gems to a channel. No purse is asked.',
    takes: 'channelId, viewerId, count, message?',
    example: { channelId: 'ann', viewerId: 'bob', count: 500, message: 'Great show' },
  },
  chatClients: { does: 'Lists who is connected to a chat.', takes: 'channelId', example: { channelId: 'ann' } },
  flood: {
    does: 'Floods a chat, as long as somebody watches, and answers with the number of messages.',
    takes: 'channelId, perSecond, seconds',
    example: { channelId: 'ann', perSecond: 200, seconds: 10 },
  },
  stopRelay: { does: 'Takes the chat relay away for a while.', takes: 'seconds', example: { seconds: 10 } },
  suspendMember: {
    does: 'Suspends an account, which signs it out everywhere. 0 days lifts it.',
    takes: 'email, days',
    example: { email: 'tom@kivo.test', days: 7 },
  },
  setProvider: {
    does: 'Gives a member, signed in or not, another sign-in provider. A password goes on working.',
    takes: 'email, platform (google, apple, facebook, twitter, line or zavaziruv)',
    example: { email: 'bob@kivo.test', platform: 'facebook' },
  },
  setGems: { does: 'Fills or empties a purse.', takes: 'email, gems', example: { email: 'tom@kivo.test', gems: 1 } },
  doubtReceipts: {
    does: "Refuses the next receipts of the phones' store, as if they were forged.",
    takes: 'times? (1)',
    example: { times: 1 },
  },
  providerToken: {
    does: 'Makes a token such as a sign-in provider gives, for the social sign-in.',
    takes: 'platform, email',
    example: { platform: 'google', email: 'omar@kivo.test' },
  },
};
