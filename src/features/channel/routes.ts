import type { ScreenTable } from '@/navigation/ScreenTable';

/** A channel's own screen, and those on which its owner edits the channel, its links and its posts. */
export const channelRoutes: ScreenTable = {};
