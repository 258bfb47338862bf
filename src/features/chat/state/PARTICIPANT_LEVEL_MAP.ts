/** What the levels of a chat's participants are called. They are numbered, unlike the bits of a viewer's roles. */
export const PARTICIPANT_LEVEL_MAP: Readonly<Record<number, string>> = {
  0: 'Admin',
  1: 'Streamer',
  2: 'Manager',
  3: 'Active Viewers',
  4: 'Subscriber',
  5: 'Sponser',
};
