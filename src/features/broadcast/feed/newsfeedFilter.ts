import type { NewsfeedEntry } from '@/features/chat/useSdkStore';

interface NewsfeedKind {
  id: number;
  /** The key of its text. */
  label: string;
  isChecked: boolean;
  value: NewsfeedEntry['type'];
}

export interface NewsfeedFilterGroup {
  /** Unique among the groups; a kind may have the same one. */
  id: number;
  label: string;
  /** True while all its kinds are checked. */
  isChecked: boolean;
  value: string;
  children: NewsfeedKind[];
}

/** What the news feed shows at first: everything. */
export const fullNewsfeedFilter: NewsfeedFilterGroup[] = [
  {
    id: 0,
    label: 'broadcast.newsFeedFilterGiftText',
    isChecked: true,
    value: 'gift',
    children: [{ id: 0, label: 'broadcast.newsFeedFilterItemText', isChecked: true, value: 'GEMS' }],
  },
  {
    id: 1,
    label: 'broadcast.newsFeedFilterUserActivityText',
    isChecked: true,
    value: 'user',
    children: [{ id: 2, label: 'broadcast.newsFeedFilterSubscribeText', isChecked: true, value: 'SUBSCRIBE' }],
  },
  {
    id: 2,
    label: 'broadcast.newsFeedFilterManagementText',
    isChecked: true,
    value: 'management',
    children: [
      { id: 5, label: 'broadcast.newsFeedFilterChatRestrictionsText', isChecked: true, value: 'CHAT_BLOCK' },
      { id: 6, label: 'broadcast.newsFeedFilterBlacklistText', isChecked: true, value: 'BLACKLIST' },
    ],
  },
];

const isChecked = (item: { isChecked: boolean }) => item.isChecked;

const getCheckedKinds = (groups: NewsfeedFilterGroup[]) =>
  groups.flatMap(({ children }) => children).filter(isChecked);

export const getShownTypes = (groups: NewsfeedFilterGroup[]) => getCheckedKinds(groups).map(({ value }) => value);

/** Checks or unchecks a group with all its kinds. The last checked group stays checked. */
export function toggleGroup(groups: NewsfeedFilterGroup[], id: number): NewsfeedFilterGroup[] {
  const checked = groups.filter(isChecked);
  if (checked.length === 1 && checked[0]?.id === id) return groups;
  return groups.map((group) => {
    if (group.id !== id) return group;
    const isChecked = !group.isChecked;
    return { ...group, isChecked, children: group.children.map((kind) => ({ ...kind, isChecked })) };
  });
}

/** Checks or unchecks one kind. The last checked one stays checked, so that the feed always shows something. */
export function toggleKind(groups: NewsfeedFilterGroup[], id: number): NewsfeedFilterGroup[] {
  const checked = getCheckedKinds(groups);
  if (checked.length === 1 && checked[0]?.id === id) return groups;
  return groups.map((group) => {
    if (!group.children.some((kind) => kind.id === id)) return group;
    const children = group.children.map((kind) => (kind.id === id ? { ...kind, isChecked: !kind.isChecked } : kind));
    return { ...group, children, isChecked: children.every(isChecked) };
  });
}
