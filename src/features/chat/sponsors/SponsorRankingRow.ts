/** One of a channel's sponsors, as all rankings show them. Rows are numbered by their position. */
export interface SponsorRankingRow {
  id: number;
  name?: string;
  /** How many gems the sponsor has given. */
  amount?: number;
}
