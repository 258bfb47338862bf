import { MainApi } from '@/api/endpoints/MainApi';
import type { FollowedChannel, FollowedChannelPage } from '@/api/records/browse';

const ask = (page: number) => MainApi.getFollowChannelList({ page });

const toIds = (channels: FollowedChannel[]) => new Set(channels.map(({ channelId }) => channelId));

/**
 * Asks for the pages of one list of followed channels, which may be thousands long. When the list is asked for again, the
 * pages above the view stay as they are.
 *
 * The server cuts its pages anew for each request. Where channels have left, all behind them have moved up, some onto
 * pages that aren't asked for any more. These are looked for there, and come before the next page that is.
 */
export function createFollowedPages() {
  let inView = new Set<string | undefined>();
  /** How often channels may have left, and how much of that has been followed up. */
  let changes = 0;
  let settledChanges = 0;

  const isInView = ({ getFollowChannelList }: FollowedChannelPage) =>
    getFollowChannelList.some(({ channelId }) => inView.has(channelId));

  /** Goes back from this page to one that has nothing new. */
  async function getMovedUp(page: number, above: Set<string>): Promise<FollowedChannel[]> {
    if (page === 0) return [];
    const { getFollowChannelList } = await ask(page);
    const movedUp = getFollowChannelList.filter(({ channelId }) => !above.has(channelId));
    return movedUp.length > 0 ? [...(await getMovedUp(page - 1, above)), ...movedUp] : [];
  }

  return {
    /** For the list, which has nothing in view while another screen covers it. */
    onViewableItemsChanged({ viewableItems }: { viewableItems: { item?: { channelId: string } }[] }) {
      if (viewableItems.length > 0) inView = new Set(viewableItems.map(({ item }) => item?.channelId));
    },
    onRemoved() {
      changes += 1;
    },
    /** What is left of a list that is opened again. What was further down comes anew as it is scrolled. */
    toKept: (pages: FollowedChannelPage[]) => pages.slice(0, Math.max(0, pages.findLastIndex(isInView)) + 2),

    async getPage(page: number, loaded: FollowedChannelPage[]): Promise<FollowedChannelPage> {
      const position = loaded.findIndex(({ currentPage }) => currentPage === page);
      const known = loaded[position];
      if (known && position < loaded.findIndex(isInView)) {
        changes += 1;
        return known;
      }
      const above = known ? loaded.slice(0, position) : loaded;
      const channelsAbove = toIds(above.flatMap(({ getFollowChannelList }) => getFollowChannelList));
      const changesBefore = changes;
      const movedUp = changesBefore > settledChanges ? await getMovedUp(page - 1, channelsAbove) : [];
      const { getFollowChannelList, ...rest } = await ask(page);
      settledChanges = changesBefore;
      return { ...rest, getFollowChannelList: [...movedUp, ...getFollowChannelList] };
    },
  };
}
