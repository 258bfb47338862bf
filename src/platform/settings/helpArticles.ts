import { settings } from '.';

const folder = `${settings.HELP_CENTER_URL}/hc/en/3-kivo/faq`;

/** What the help centre explains, and the legal texts that it keeps. */
export const helpArticles = {
  privacyPolicy: `${folder}/9-privacy-policy/`,
  termsOfService: `${folder}/10-terms-and-conditions/`,
  gems: `${folder}/14-what-is-gem/`,
  subscriptions: `${folder}/15-what-is-subscription/`,
};

/** The same texts by their number, as those who buy something are led to them. */
export const toArticle = (number: number) => `${folder}/${number}`;
