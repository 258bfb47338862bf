/** The server's refusals that end the member's session, and the notice that each brings. */
export const accountEnds: Partial<Record<string, 'OFF_FORCE' | 'SIGNED_OUT'>> = {
  API1004: 'OFF_FORCE',
  API1005: 'OFF_FORCE',
  API1006: 'SIGNED_OUT',
};
