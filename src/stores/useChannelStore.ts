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
  /** Takes the server's whole list of blocked channels. */
  setBlockUserList: (channelIds: string[]) => void;
  /** Adds a channel that was just blocked. */
  setBlockUserSet: (channelId: string) => void;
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
  setBlockUserList: (channelIds) => set({ blockUserSet: new Set(channelIds) }),
  setBlockUserSet: (channelId) =>
    set(({ blockUserSet }) => ({ blockUserSet: new Set([...blockUserSet, channelId]) })),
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
        setBlockUserSet,
        deleteBlockUserSet,
        addNotInterestedChannel,
        removeNotInterestedChannel,
        resetNotInterestedChannels,
      }) => ({
        setBlockUserList,
        setBlockUserSet,
        deleteBlockUserSet,
        addNotInterestedChannel,
        removeNotInterestedChannel,
        resetNotInterestedChannels,
      }),
    ),
  );
