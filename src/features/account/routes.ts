import type { ScreenTable } from '@/navigation/ScreenTable';

/** The tab My, the account and its settings, the member's channels, leaving, and what the service tells of itself. */
export const accountRoutes: ScreenTable = {};
