import { ScrollView } from 'react-native';
import type { ReactTestRenderer } from 'react-test-renderer';
import { act, create } from 'react-test-renderer';
import { FollowingList } from './FollowingList';

const layOut = (height: number) => ({ nativeEvent: { layout: { height } } });
const onFollow = jest.fn();
let list: ReactTestRenderer;

async function open(isFollowing: boolean) {
  const items = [{ key: 1, type: 'text' }];
  await act(async () => {
    list = create(<FollowingList {...{ items, isFollowing, onFollow }} renderItem={() => <></>} />);
  });
  return list.root.findByType(ScrollView);
}

afterEach(() => act(async () => list.unmount()));

it.each([
  ['goes to its end', true],
  ['stays where its reader has scrolled to', false],
])('%s when it gets lower', async (_, isFollowing) => {
  const { instance, props } = await open(isFollowing);
  instance.scrollToEnd.mockClear();
  props.onLayout(layOut(300));
  expect(instance.scrollToEnd).toHaveBeenCalledTimes(isFollowing ? 1 : 0);
});

it('follows again once it has room for all that is left', async () => {
  const { props } = await open(false);
  props.onLayout(layOut(300));
  props.onContentSizeChange(400, 400);
  expect(onFollow).not.toHaveBeenCalled();
  props.onContentSizeChange(400, 300);
  expect(onFollow).toHaveBeenCalledTimes(1);
  props.onContentSizeChange(400, 400);
  props.onLayout(layOut(400));
  expect(onFollow).toHaveBeenCalledTimes(2);
});
