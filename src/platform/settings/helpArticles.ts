import { settings } from '.';

const folder = `${settings.HELP_CENTER_URL}/hc/en/3-kivo/faq`;

/** Legal texts, which the help centre keeps. */
export const helpArticles = {
  privacyPolicy: `${folder}/9-privacy-policy/`,
  termsOfService: `${folder}/10-terms-and-conditions/`,
};
