/**
 * Holds the texts of the help centre, which `helpPages` lists on its home page and shows one by
 * one. Each string of `text` becomes a paragraph and is escaped, so markup in it would be shown as
 * written. An article is found by its number alone: a new title changes its link, but old links
 * still work.
 */
interface Article {
  title: string;
  text: string[];
}

/**
 * Opens the policy articles, whose wording is the operator's affair; those on gems and
 * subscriptions do without it.
 */
const operator = 'Whoever runs KIVO writes this text. Here is what holds for the local service.';

/** By the number that begins their address. */
export const articles: Record<string, Article> = {
  '9': {
    title: 'Privacy Policy',
    text: [
      operator,
      'Accounts, chats and pictures stay in the memory of this computer and are gone when the service ends. Nothing is sent anywhere.',
    ],
  },
  '10': {
    title: 'Terms of Service',
    text: [operator, 'Everybody here is made up. Try whatever you like; a restart puts everything back.'],
  },
  '11': {
    title: 'DMCA & Copyright Policy',
    text: [operator, 'All pictures, videos and tunes that it shows were made for it.'],
  },
  '12': {
    title: 'Community Guidelines',
    text: [operator, 'Reports are taken and counted, but nobody reads them.'],
  },
  '13': {
    title: 'Terms of Sale',
    text: [operator, 'No money moves. Gems and subscriptions are granted without being paid for.'],
  },
  '14': {
    title: 'What is a gem?',
    text: [
      'Gems are bought in packs and given to streamers, with a few words if you like. The gift shows in the chat and counts for the ranking.',
      'Here they cost nothing.',
    ],
  },
  '15': {
    title: 'What is a subscription?',
    text: [
      'Who subscribes to a channel supports it for a month, wears a badge in its chat and may use its emoticons.',
      'Here it costs nothing.',
    ],
  },
};
