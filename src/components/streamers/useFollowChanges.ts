import { useRef, useState } from 'react';
import { DOUBLE_CLICK } from '@/hooks/doubleClick';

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

/** Whether a record is newer than a press: it has changed, or was requested after the server had answered the press. */
const isNewer = ({ isFollow, askedAt = 0 }: Followed, { recorded, answeredAt = Infinity }: Change) =>
  recorded !== isFollow || askedAt >= answeredAt;

/**
 * What the follow buttons of a list say between a press and the server's word: at once the new state, until a newer
 * record of the channel has come, or what they said before when the request fails. A channel's button takes one press
 * at a time, since two requests may reach the server in the wrong order.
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

  /** The channels whose press isn't over yet. */
  const pressed = useRef(new Set<string>());

  const press = ({ channelId, isFollow: recorded }: Followed, wasFollow: boolean, send: () => unknown) => {
    if (pressed.current.has(channelId)) return;
    pressed.current.add(channelId);
    const before = changes.get(channelId) ?? { isFollow: recorded, recorded };
    const made: Change = { isFollow: !wasFollow, recorded };
    const show = (change: Change) => setChanges((current) => new Map(current).set(channelId, change));
    show(made);
    const answered = Promise.resolve(send()).then(
      () => show({ ...made, answeredAt: Date.now() }),
      () => show(before),
    );
    const doubleClick = new Promise((resolve) => setTimeout(resolve, DOUBLE_CLICK));
    void Promise.all([answered, doubleClick]).then(() => pressed.current.delete(channelId));
  };

  return { isFollowed: ({ channelId, isFollow }: Followed) => changes.get(channelId)?.isFollow ?? isFollow, press };
}
