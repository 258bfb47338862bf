import { Log } from '@/api/endpoints/Log';
import type { CstatusLogData } from '@/api/records/video';

/** Tells the server how long somebody waited for a video: at its start, and at each stall while watching. */
export function createBufferingLog(vodNo: number) {
  let data: CstatusLogData = { m_type: 'B', s_type: 1, c_num: 0, join_time: Date.now() };
  /** The server has the log of the start, without which it can't use one of a stall. */
  let isStartKnown = false;
  let isStalled = false;

  /** Sends a log, which always tells everything that is known by then. */
  async function send(change: Partial<CstatusLogData> = {}) {
    data = { ...data, ...change };
    try {
      await Log.postCstatusLog({ clientType: 'VOD', clientIdx: vodNo, logData: JSON.stringify(data) });
      return true;
    } catch (error) {
      console.warn('buffering log', String(error));
      return false;
    }
  }

  return {
    join: () => void send(),
    startLoad: () => void send({ start_buffer_time: Date.now() }),
    async load() {
      const now = Date.now();
      const isSent = await send({ end_buffer_time: now, total: now - data.join_time! });
      isStartKnown ||= isSent;
    },
    buffer(isBuffering: boolean) {
      if (!isStartKnown || (!isBuffering && !isStalled)) return;
      isStalled = isBuffering;
      const now = Date.now();
      if (isBuffering) void send({ s_type: 2, start_buffer_time: now });
      else void send({ s_type: 2, end_buffer_time: now, total: now - data.start_buffer_time! });
    },
  };
}
