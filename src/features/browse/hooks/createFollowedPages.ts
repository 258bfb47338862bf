import { MainApi } from '@/api/endpoints/MainApi';
import type { FollowedChannel, FollowedChannelPage } from '@/api/records/browse';

const ask = (page: number) => MainApi.getFollowChannelList({ page });

const toIds = (channels: FollowedChannel[]) => new Set(channels.map(({ channelId }) => channelId));

/**
 * Fetches the pages of the list of followed channels, which may be thousands long. When the list is fetched again, the
 * pages above the visible part stay as they are.
 *
 * The server cuts its pages anew for each request. When the member has unfollowed a channel, all channels behind it
 * move up, some onto pages that aren't fetched again. `getMovedUp` finds these there, and they are put before the next
 * fetched page.
 */
export function createFollowedPages() {
  let inView = new Set<string | undefined>();
  /** How often channels may have left the list, and how many of these changes the fetched pages have taken in. */
  let changes = 0;
  let settledChanges = 0;

  const isInView = ({ getFollowChannelList }: FollowedChannelPage) =>
    getFollowChannelList.some(({ channelId }) => inView.has(channelId));

  /** Looks for channels that have moved up: goes back page by page, until one has nothing that the list lacks. */
  async function getMovedUp(page: number, above: Set<string>): Promise<FollowedChannel[]> {
    if (page === 0) return [];
    const { getFollowChannelList } = await ask(page);
    const movedUp = getFollowChannelList.filter(({ channelId }) => !above.has(channelId));
    return movedUp.length > 0 ? [...(await getMovedUp(page - 1, above)), ...movedUp] : [];
  }

  return {
    /** Called by the list. While another screen covers it nothing is in view, and what was seen last counts. */
    onViewableItemsChanged({ viewableItems }: { viewableItems: { item?: { channelId: string } }[] }) {
      if (viewableItems.length > 0) inView = new Set(viewableItems.map(({ item }) => item?.channelId));
    },
    onRemoved() {
      changes += 1;
    },
    /** The pages that stay when the list is opened again. Those further down are fetched as it is scrolled. */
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
