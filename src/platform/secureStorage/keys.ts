/** All that is ever kept here, and so all that a sign-out has to remove. */
export const secureKeys = ['access_token', 'refresh_token'] as const;

export type SecureKey = (typeof secureKeys)[number];
