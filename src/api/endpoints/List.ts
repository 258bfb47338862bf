import { Api } from '../http/Api';
import type { BillingPage, GemChargingRecord, GemGiftRecord } from '../records/billing';
import { endpoints } from './endpoints';
import type { Paging } from './Paging';

interface GemHistoryParams extends Paging {
  /** The first day, such as "1999-04-11". */
  startDate: string;
  endDate: string;
}

/** The member's gem history. */
export const List = endpoints({
  getGemChargingList: ({ limit = 10, page = 1, startDate, endDate }: GemHistoryParams) =>
    Api.get<BillingPage<GemChargingRecord>>('/billing/list/gem-charging', {
      params: { limit, page, startDate, endDate },
    }),
  /** Gems given from all the member's channels, or from the named one. */
  getGemGiftList: ({ limit = 10, page = 1, startDate, endDate, chnnlNo }: GemHistoryParams & { chnnlNo?: string }) =>
    Api.get<BillingPage<GemGiftRecord>>('/billing/list/gem-gift', {
      params: { limit, page, startDate, endDate, chnnlNo },
    }),
});
