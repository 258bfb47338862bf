import type { GemGift } from '@/api/endpoints/Item';
import { Item } from '@/api/endpoints/Item';
import { List } from '@/api/endpoints/List';
import { createMutation } from '@/api/queries/createMutation';
import type { ItemPolicyResult } from '@/api/records/items';
import { settleWrite } from '@/api/settleWrite';
import { useUserStore } from '@/stores/useUserStore';
import { allDays } from './allDays';

const SENT: ItemPolicyResult = { statusCode: 200, code: '', message: '' };

/** How many of the latest gifts are looked through for a lost one. Others may have been given since. */
const LATEST = 10;

/** Takes the gems once, also when the answer is lost: the member's list of gifts then tells whether they were given. */
async function giveGems(gift: GemGift): Promise<ItemPolicyResult> {
  const chnnlNo = useUserStore.getState().channel?.channelId;
  const readGifts = () => List.getGemGiftList({ ...allDays, limit: LATEST, chnnlNo });
  return settleWrite({
    what: ['gift', chnnlNo, gift.toChannelId, gift.gemCount],
    look: readGifts,
    send: () => Item.postGiftGem(gift),
    async findOut(before) {
      const { total, data } = await readGifts();
      const isGiven = data.some(
        ({ rchnnlNo, rgemCnt }, place) =>
          place < total - before.total && rchnnlNo === gift.toChannelId && rgemCnt === gift.gemCount,
      );
      return isGiven ? SENT : undefined;
    },
  });
}

export const usePostGiftGemMutation = createMutation(giveGems, { mutationKey: ['gift-gem'] });
