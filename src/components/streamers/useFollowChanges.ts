import { useRef, useState } from 'react';

interface Followed {
  channelId: string;
  isFollow: boolean;
  askedAt?: number;
}

interface Change {
  isFollow: boolean;
  /** What the record said when the button was pressed. */
  recorded: boolean;
  answeredAt?: number;
}

/** The record has changed, or the server was asked for it after it had answered the press. */
const isNewer = ({ isFollow, askedAt = 0 }: Followed, { recorded, answeredAt = Infinity }: Change) =>
  recorded !== isFollow || askedAt >= answeredAt;

/**
 * What the follow buttons of a list say between a press and the server's word: at once the new state, until a newer
 * record of the channel has come, or the old one again when the request fails.
 */
export function useFollowChanges(records: (Followed | undefined)[]) {
  const [changes, setChanges] = useState<ReadonlyMap<string, Change>>(new Map());

  const outdated = records.filter((record) => {
    const change = record && changes.get(record.channelId);
    return change && isNewer(record, change);
  });
  if (outdated.length > 0) {
    const old = new Set(outdated.map((record) => record?.channelId));
    setChanges(new Map([...changes].filter(([channelId]) => !old.has(channelId))));
  }

  /** The latest press of each channel, until it is answered. */
  const running = useRef(new Map<string, Change>());

  const press = ({ channelId, isFollow: recorded }: Followed, wasFollow: boolean, send: () => unknown) => {
    // The second click of a double click still sees what the first one saw.
    if (running.current.get(channelId)?.isFollow === !wasFollow) return;
    const made: Change = { isFollow: !wasFollow, recorded };
    running.current.set(channelId, made);
    const settle = (isFollow: boolean) => {
      if (running.current.get(channelId) === made) running.current.delete(channelId);
      setChanges((current) =>
        current.get(channelId) === made
          ? new Map(current).set(channelId, { isFollow, recorded, answeredAt: Date.now() })
          : current,
      );
    };
    setChanges((current) => new Map(current).set(channelId, made));
    Promise.resolve(send()).then(
      () => settle(!wasFollow),
      () => settle(wasFollow),
    );
  };

  return { isFollowed: ({ channelId, isFollow }: Followed) => changes.get(channelId)?.isFollow ?? isFollow, press };
}
