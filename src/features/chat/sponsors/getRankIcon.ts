import {
  IcoMonthlyRank1,
  IcoMonthlyRank10,
  IcoMonthlyRank2,
  IcoMonthlyRank3,
  IcoMonthlyRank4,
  IcoMonthlyRank5,
  IcoMonthlyRank6,
  IcoMonthlyRank7,
  IcoMonthlyRank8,
  IcoMonthlyRank9,
  IcoWeeklyRank1,
  IcoWeeklyRank10,
  IcoWeeklyRank2,
  IcoWeeklyRank3,
  IcoWeeklyRank4,
  IcoWeeklyRank5,
  IcoWeeklyRank6,
  IcoWeeklyRank7,
  IcoWeeklyRank8,
  IcoWeeklyRank9,
} from '@/design/icons';

export type RankType = 'weekly' | 'monthly';

const rankIcons = {
  weekly: [
    IcoWeeklyRank1,
    IcoWeeklyRank2,
    IcoWeeklyRank3,
    IcoWeeklyRank4,
    IcoWeeklyRank5,
    IcoWeeklyRank6,
    IcoWeeklyRank7,
    IcoWeeklyRank8,
    IcoWeeklyRank9,
    IcoWeeklyRank10,
  ],
  monthly: [
    IcoMonthlyRank1,
    IcoMonthlyRank2,
    IcoMonthlyRank3,
    IcoMonthlyRank4,
    IcoMonthlyRank5,
    IcoMonthlyRank6,
    IcoMonthlyRank7,
    IcoMonthlyRank8,
    IcoMonthlyRank9,
    IcoMonthlyRank10,
  ],
} as const;

/** Places count from 1. One that has no sign of its own gets that of the first. */
export const getRankIcon = (rankType: RankType, rankingNumber: number) =>
  rankIcons[rankType][rankingNumber - 1] ?? rankIcons[rankType][0];
