import { ScrollView } from 'react-native';
import type { ReactTestRenderer } from 'react-test-renderer';
import { act, create } from 'react-test-renderer';
import { FollowingList } from './FollowingList';

it.each([
  ['goes to its end', true],
  ['stays where its reader has scrolled to', false],
])('%s when it gets lower', async (_, isFollowing) => {
  const items = [{ key: 1, type: 'text' }];
  let list!: ReactTestRenderer;
  await act(async () => {
    list = create(<FollowingList {...{ items, isFollowing }} renderItem={() => <></>} onFollow={() => undefined} />);
  });
  const { instance, props } = list.root.findByType(ScrollView);
  instance.scrollToEnd.mockClear();
  props.onLayout();
  expect(instance.scrollToEnd).toHaveBeenCalledTimes(isFollowing ? 1 : 0);
});
