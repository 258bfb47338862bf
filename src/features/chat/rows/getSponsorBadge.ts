import type { Drawing } from '@/design/icons/drawing';
import {
  IcoMonthlyRankChat1,
  IcoMonthlyRankChat2,
  IcoMonthlyRankChat3,
  IcoMonthlyRankChat4to10,
  IcoVipBadge,
  IcoWeeklyRankChat1,
  IcoWeeklyRankChat2,
  IcoWeeklyRankChat3,
  IcoWeeklyRankChat4to10,
} from '@/design/icons';

const weekly = [IcoWeeklyRankChat1, IcoWeeklyRankChat2, IcoWeeklyRankChat3];
const monthly = [IcoMonthlyRankChat1, IcoMonthlyRankChat2, IcoMonthlyRankChat3];

const getPlaceBadge = (places: Drawing[], topTen: Drawing, rank: number) =>
  places[rank - 1] ?? (rank >= 4 && rank <= 10 ? topTen : undefined);

/** A place of the month hides that of the week, even one that has no badge. */
export function getSponsorBadge(monthlyTopRank = 0, weeklyTopRank = 0): Drawing | undefined {
  if (monthlyTopRank) return getPlaceBadge(monthly, IcoMonthlyRankChat4to10, monthlyTopRank);
  if (weeklyTopRank) return getPlaceBadge(weekly, IcoWeeklyRankChat4to10, weeklyTopRank);
  return IcoVipBadge;
}
