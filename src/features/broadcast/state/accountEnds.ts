/** The codes of the server's refusals that end the member's session, each with the chat's event for the same. */
export const accountEnds: Partial<Record<string, 'VIEWER_SUSPENDED' | 'FORCED_LOGOUT'>> = {
  API1004: 'VIEWER_SUSPENDED',
  API1005: 'VIEWER_SUSPENDED',
  API1006: 'FORCED_LOGOUT',
};
