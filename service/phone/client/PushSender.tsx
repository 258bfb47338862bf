import { useEffect, useState } from 'react';
import { streamStarted } from '../../push/streamStarted';
import type { LiveChannel } from '../../push/streamStarted';
import { Icon } from './Icon';
import { push } from './system';

async function fetchLiveChannels(): Promise<LiveChannel[]> {
  const response = await fetch('/control/channels');
  if (!response.ok) throw new Error(`${response.status}`);
  return response.json();
}

/** Tells the phone that a channel has gone live. */
export function PushSender() {
  const [channels, setChannels] = useState<LiveChannel[]>([]);
  const [chosen, setChosen] = useState('');
  const channel = channels.find(({ channelId }) => channelId === chosen) ?? channels[0];

  const refresh = () =>
    void fetchLiveChannels().then(setChannels, (error: Error) => console.warn(`live channels: ${error.message}`));
  useEffect(refresh, []);

  return (
    <div className="push">
      <select
        aria-label="Live channel"
        value={channel?.channelId}
        disabled={!channel}
        onFocus={refresh}
        onChange={({ target }) => setChosen(target.value)}
      >
        {channels.map(({ channelId, nickname }) => (
          <option key={channelId} value={channelId}>
            {nickname} is live
          </option>
        ))}
        {!channel && <option>Nobody is live</option>}
      </select>
      <button disabled={!channel} onClick={() => channel && push(streamStarted(channel))}>
        <Icon name="push" /> Push
      </button>
    </div>
  );
}
