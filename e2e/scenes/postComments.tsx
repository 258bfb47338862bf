import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useGetChannelPost } from '@/api/queries/community';
import { signIn } from '@/api/testSignIn';
import { Text } from '@/design/Text';
import { Toast } from '@/design/toast/Toast';
import { ChannelCommentHost, useChannelComment } from '@/features/comments/postComments';

const parameters = new URLSearchParams(window.location.search);

async function enter() {
  const member = parameters.get('as');
  if (member) await signIn(member);
}

function Posts() {
  const [postIdx, setPostIdx] = useState<number>();
  const { data } = useGetChannelPost({ channelId: 'ann', limit: 10, page: 1 });
  const comments = useChannelComment({ postIdx, channelId: 'ann' });
  return (
    <View style={styles.page}>
      {data?.pages[0]?.communityPosts.map((post) => (
        <Text
          key={post.postIdx}
          color="label/labelPrimary"
          onPress={() => {
            comments.handleBottomSheetComment();
            setPostIdx(post.postIdx);
          }}
        >
          {`Post ${post.postIdx}: ${post.commentCnt}`}
        </Text>
      ))}
      {comments.renderBottomSheetComment()}
      {comments.renderBottomModalCommentSetting()}
      {comments.renderCommentAlert()}
    </View>
  );
}

/** The posts of ann's channel by their numbers, each with its comments. `&as=tom` signs tom in. */
export default function PostComments() {
  const [isIn, setIsIn] = useState(false);
  useEffect(() => void enter().then(() => setIsIn(true)), []);
  return (
    <>
      {isIn && <Posts />}
      <ChannelCommentHost />
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, padding: 24, gap: 16 } });
