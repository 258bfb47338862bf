import { create } from 'zustand';
import { useShallow } from 'zustand/react/shallow';
import { onChannelSwitch, onSessionEnd } from './session';

interface Marks {
  /** Channels that the member has blocked. The chat leaves out what they say. */
  blockUserSet: ReadonlySet<string>;
  /** Channels marked as not interesting since the lists were last refreshed. */
  notInterestedChannels: string[];
}

interface ChannelState extends Marks {
  /** Adds the channels that the server lists as blocked. */
  setBlockUserList: (channelIds: string[]) => void;
  deleteBlockUserSet: (channelId: string) => void;
  addNotInterestedChannel: (channelId: string) => void;
  removeNotInterestedChannel: (channelId: string) => void;
  resetNotInterestedChannels: () => void;
}

const noMarks: Marks = { blockUserSet: new Set(), notInterestedChannels: [] };

const without = (channelIds: Iterable<string>, channelId: string) => [...channelIds].filter((id) => id !== channelId);

/** What the member has marked on channels, for every screen that shows them. */
export const useChannelStore = create<ChannelState>()((set) => ({
  ...noMarks,
  setBlockUserList: (channelIds) =>
    set(({ blockUserSet }) => ({ blockUserSet: new Set([...blockUserSet, ...channelIds]) })),
  deleteBlockUserSet: (channelId) =>
    set(({ blockUserSet }) => ({ blockUserSet: new Set(without(blockUserSet, channelId)) })),
  addNotInterestedChannel: (channelId) =>
    set(({ notInterestedChannels }) => ({ notInterestedChannels: [...notInterestedChannels, channelId] })),
  removeNotInterestedChannel: (channelId) =>
    set(({ notInterestedChannels }) => ({ notInterestedChannels: without(notInterestedChannels, channelId) })),
  resetNotInterestedChannels: () => set({ notInterestedChannels: [] }),
}));

/** The next member has marks of their own, and so has each of a member's channels. */
onSessionEnd(() => useChannelStore.setState(noMarks));
onChannelSwitch(() => useChannelStore.setState(noMarks));

export const useChannelState = () =>
  useChannelStore(useShallow(({ blockUserSet, notInterestedChannels }) => ({ blockUserSet, notInterestedChannels })));

export const useChannelAction = () =>
  useChannelStore(
    useShallow(
      ({
        setBlockUserList,
        deleteBlockUserSet,
        addNotInterestedChannel,
        removeNotInterestedChannel,
        resetNotInterestedChannels,
      }) => ({
        setBlockUserList,
        deleteBlockUserSet,
        addNotInterestedChannel,
        removeNotInterestedChannel,
        resetNotInterestedChannels,
      }),
    ),
  );
