import { MainApi } from '@/api/endpoints/MainApi';
import type { FollowedChannel, FollowedChannelPage } from '@/api/records/browse';

const ask = (page: number) => MainApi.getFollowChannelList({ page });

const toChannels = ({ getFollowChannelList }: FollowedChannelPage) => getFollowChannelList;

const toIds = (channels: FollowedChannel[]) => new Set(channels.map(({ channelId }) => channelId));

/**
 * Brings a page up to date. Channels that have moved to a later page stay too: that page may not be fetched again. The
 * server lists live channels first, so those that have moved are not live, unless the latest page is full of live ones.
 */
function layOver(latest: FollowedChannelPage, known: FollowedChannelPage): FollowedChannelPage {
  const channelIds = toIds(latest.getFollowChannelList);
  const isFullOfStreams = latest.getFollowChannelList.every(({ isStreaming }) => isStreaming);
  const above = [...latest.getFollowChannelList];
  const below: FollowedChannel[] = [];
  for (const channel of [...known.getFollowChannelList].reverse()) {
    const place = above.findIndex(({ channelId }) => channelId === channel.channelId);
    if (place >= 0) below.unshift(...above.splice(place));
    else if (!channelIds.has(channel.channelId)) {
      below.unshift({ ...channel, isStreaming: channel.isStreaming && isFullOfStreams });
    }
  }
  return { ...latest, getFollowChannelList: [...above, ...below] };
}

/** The loaded channels that new ones have pushed beyond `page`, which is the last page that is fetched again. */
async function getPushedDown(page: FollowedChannelPage, loaded: FollowedChannel[]): Promise<FollowedChannel[]> {
  const end = page.getFollowChannelList.at(-1)?.channelId;
  const isReached = loaded.at(-1)?.channelId === end || loaded.every(({ channelId }) => channelId !== end);
  if (isReached || !page.isNext) return [];
  const next = await ask(page.currentPage + 1);
  const channelIds = toIds(loaded);
  const pushedDown = next.getFollowChannelList.filter(({ channelId }) => channelIds.has(channelId));
  return [...pushedDown, ...(await getPushedDown(next, loaded))];
}

/**
 * Fetches the pages of the list of followed channels, which may be thousands long. When the list is fetched again, the
 * pages above the visible part stay as they are, except for the first one, which has the channels that have gone live or
 * were followed last.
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

  /** Looks for channels that have moved up: goes back page by page to one that has nothing new, or else to page `end`. */
  async function getMovedUp(page: number, end: number, above: Set<string>): Promise<FollowedChannel[]> {
    if (page < end) return [];
    const { getFollowChannelList } = await ask(page);
    const movedUp = getFollowChannelList.filter(({ channelId }) => !above.has(channelId));
    return movedUp.length > 0 ? [...(await getMovedUp(page - 1, end, above)), ...movedUp] : [];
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
        // Channels may have left the server's list since this page was fetched.
        changes += 1;
        return position === 0 ? layOver(await ask(page), known) : known;
      }
      const above = known ? loaded.slice(0, position) : loaded;
      const channelsAbove = toIds(above.flatMap(toChannels));
      const changesBefore = changes;
      // When the list is fetched again, its first page has come already.
      const end = known ? 2 : 1;
      const movedUp = changesBefore > settledChanges ? await getMovedUp(page - 1, end, channelsAbove) : [];
      const latest = await ask(page);
      settledChanges = changesBefore;
      const isLast = known && position === loaded.length - 1;
      const pushedDown = isLast ? await getPushedDown(latest, loaded.flatMap(toChannels)) : [];
      return { ...latest, getFollowChannelList: [...movedUp, ...latest.getFollowChannelList, ...pushedDown] };
    },
  };
}
