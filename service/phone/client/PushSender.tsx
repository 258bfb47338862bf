import { useEffect, useState } from 'react';
import { Icon } from './Icon';
import { push } from './system';

interface Channel {
  channelId: string;
  nickname: string;
  title: string;
}

async function fetchLiveChannels(): Promise<Channel[]> {
  try {
    const response = await fetch('/control/channels');
    return response.ok ? await response.json() : [];
  } catch (error) {
    console.warn('live channels', error);
    return [];
  }
}

/** Tells the phone that a channel has gone live. */
export function PushSender() {
  const [channels, setChannels] = useState<Channel[]>([]);
  const [chosen, setChosen] = useState('');
  const channel = channels.find(({ channelId }) => channelId === chosen) ?? channels[0];

  const refresh = () => void fetchLiveChannels().then(setChannels);
  useEffect(refresh, []);

  const send = ({ channelId, nickname, title }: Channel) =>
    push({
      data: {
        code: '1',
        params: JSON.stringify({ channelName: nickname, broadTitle: title }),
        sender: channelId,
        receiver: '',
      },
    });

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
      <button disabled={!channel} onClick={() => channel && send(channel)}>
        <Icon name="push" /> Push
      </button>
    </div>
  );
}
