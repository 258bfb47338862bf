/** Who has given a channel the most gems, for all places that show it. */
export { BottomSheetLiveSponsorRanking } from './sponsors/BottomSheetLiveSponsorRanking';
export { ChatRank } from './sponsors/ChatRank';
export { getRankIcon } from './sponsors/getRankIcon';
export type { RankType } from './sponsors/getRankIcon';
export { LiveRankingTop } from './sponsors/LiveRankingTop';
export type { SponsorRankingRow } from './sponsors/SponsorRankingRow';
export { useChatItemRanking } from './sponsors/useChatItemRanking';
