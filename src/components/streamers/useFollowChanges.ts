import { useState } from 'react';

interface Followed {
  channelId: string;
  isFollow: boolean;
}

interface Change {
  isFollow: boolean;
  /** What the record said when the button was pressed. */
  recorded: boolean;
}

/**
 * What the follow buttons of a list say between a press and the server's word: at once the new state, until the
 * channel's record changes, or the old one again when the request fails.
 */
export function useFollowChanges(records: (Followed | undefined)[]) {
  const [changes, setChanges] = useState<ReadonlyMap<string, Change>>(new Map());

  const outdated = records.filter((record) => {
    const change = record && changes.get(record.channelId);
    return change && change.recorded !== record.isFollow;
  });
  if (outdated.length > 0) {
    const old = new Set(outdated.map((record) => record?.channelId));
    setChanges(new Map([...changes].filter(([channelId]) => !old.has(channelId))));
  }

  const change = ({ channelId, isFollow: recorded }: Followed, wasFollow: boolean, request: unknown) => {
    const made: Change = { isFollow: !wasFollow, recorded };
    setChanges((current) => new Map(current).set(channelId, made));
    Promise.resolve(request).catch(() =>
      setChanges((current) =>
        current.get(channelId) === made
          ? new Map(current).set(channelId, { isFollow: wasFollow, recorded })
          : current,
      ),
    );
  };

  return { isFollowed: ({ channelId, isFollow }: Followed) => changes.get(channelId)?.isFollow ?? isFollow, change };
}
