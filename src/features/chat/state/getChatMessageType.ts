/** The roles with their bits in a viewer's level. Of several the first one counts. */
const roles = [
  ['admin', 1],
  ['streamer', 2],
  ['manager', 4],
  ['vip', 32],
  ['active', 8],
] as const;

export type ViewerRole = (typeof roles)[number][0];

/** The role by which a viewer is shown; nothing for an ordinary one. */
export const getChatMessageType = (level = 0): ViewerRole | null =>
  roles.find(([, bit]) => (level & bit) !== 0)?.[0] ?? null;
