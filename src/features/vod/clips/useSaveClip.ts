import type { ClipSaveRequest } from '@/api/endpoints/ClipApi';
import { ClipApi } from '@/api/endpoints/ClipApi';
import { VodApi } from '@/api/endpoints/VodApi';
import { createMutation } from '@/api/queries/createMutation';
import { settleWrite } from '@/api/settleWrite';
import { useUserStore } from '@/stores/useUserStore';

/** Makes the clip once, also when the answer is lost: the channel's latest clips then tell whether it is among them. */
async function saveClip(clip: ClipSaveRequest): Promise<unknown> {
  const channelId = useUserStore.getState().channel?.channelId;
  // A guest has no channel. The server refuses the clip, and its answer says why.
  if (!channelId) return ClipApi.save(clip);
  const readClips = async () => (await VodApi.getChannelVod({ channelId, fileType: 'clip' })).list;
  const title = clip.titleName.trim();
  return settleWrite({
    what: ['clip', channelId, clip],
    look: async () => (await readClips()).map(({ vodNo }) => vodNo),
    send: () => ClipApi.save(clip),
    findOut: async (known) =>
      (await readClips()).find(({ vodNo, titleName }) => !known.includes(vodNo) && titleName.trim() === title),
  });
}

export const useSaveClip = createMutation(saveClip, { mutationKey: ['save-clip'] });
