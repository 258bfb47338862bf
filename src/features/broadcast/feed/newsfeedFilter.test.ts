import { fullNewsfeedFilter, getShownTypes, toggleGroup, toggleKind } from './newsfeedFilter';

const [GIFT, USER, MANAGEMENT] = [0, 1, 2];
const [SUBSCRIBE, CHAT_BAN, BLACKLIST] = [2, 5, 6];

const group = (id: number) => ({ toggle: toggleGroup, id });
const kind = (id: number) => ({ toggle: toggleKind, id });

it.each([
  ['a group takes its kinds along', [group(MANAGEMENT)], ['GEMS', 'SUBSCRIBE'], [GIFT, USER]],
  ['the last checked group stays', [group(GIFT), group(USER), group(MANAGEMENT)], ['CHAT_BLOCK', 'BLACKLIST'], [2]],
  ['a kind takes its group out', [kind(CHAT_BAN)], ['GEMS', 'SUBSCRIBE', 'BLACKLIST'], [GIFT, USER]],
  ['the last missing kind brings it back', [kind(CHAT_BAN), kind(CHAT_BAN)], getShownTypes(fullNewsfeedFilter), [0, 1, 2]],
  [
    'the last checked kind stays, even without a checked group',
    [kind(CHAT_BAN), group(GIFT), kind(SUBSCRIBE), kind(BLACKLIST)],
    ['BLACKLIST'],
    [],
  ],
  [
    'the last checked group stays beside a partly checked one',
    [kind(CHAT_BAN), group(USER), group(GIFT)],
    ['GEMS', 'BLACKLIST'],
    [GIFT],
  ],
])('%s', (_rule, presses, types, checkedGroups) => {
  const filter = presses.reduce((groups, { toggle, id }) => toggle(groups, id), fullNewsfeedFilter);
  expect(getShownTypes(filter)).toEqual(types);
  expect(filter.filter(({ isChecked }) => isChecked).map(({ id }) => id)).toEqual(checkedGroups);
});
