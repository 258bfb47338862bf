/** The server's refusals that end the member's session, and what the chat would say of each. */
export const accountEnds: Partial<Record<string, 'VIEWER_SUSPENDED' | 'FORCED_LOGOUT'>> = {
  API1004: 'VIEWER_SUSPENDED',
  API1005: 'VIEWER_SUSPENDED',
  API1006: 'FORCED_LOGOUT',
};
