import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { signIn } from '@/api/testSignIn';
import { Text } from '@/design/Text';
import { Toast } from '@/design/toast/Toast';
import { CommunityPreviewBox, useVodCommentAndChat } from '@/features/comments/videoComments';
import { vodView } from '@/features/player/floatingViews';
import { useIsOne } from '@/hooks/useIsOne';
import { useNavigationStore } from '@/navigation/useNavigationStore';
import { backKey } from '@/platform/backKey';
import type { TalkExposureType } from '@/stores/exposureTypes';
import { useVodInfoStore } from '@/stores/useVodInfoStore';
import { useVodMediaStore } from '@/stores/useVodMediaStore';

const parameters = new URLSearchParams(window.location.search);

async function enter() {
  const member = parameters.get('as');
  if (member) await signIn(member);
  useVodInfoStore.getState().setVodInfo({
    vodNo: Number(parameters.get('vodNo')),
    channelId: parameters.get('channelId')!,
    fileType: 'replay',
    chatAndCommentExposureType: (parameters.get('exposure') as TalkExposureType | null) ?? 'default',
  });
}

/** Signs a member in and goes on with what asked for it, as the sign-in's screens would. */
async function signInAs(member: string) {
  await signIn(member);
  useNavigationStore.getState().onSuccessAuth?.();
}

function turn() {
  const { isFullScreen, setIsFullScreen, setIsViewChat } = useVodMediaStore.getState();
  setIsFullScreen(!isFullScreen);
  setIsViewChat(!isFullScreen);
}

function Comments() {
  const isMini = useIsOne(vodView.snapPoint);
  const isFullScreen = useVodMediaStore((state) => state.isFullScreen);
  const comments = useVodCommentAndChat({
    isLandscapeRight: false,
    isSubscribed: true,
    chat: parameters.has('chat') && <View />,
  });
  const { stepBack } = comments;
  useEffect(() => backKey.addHandler(stepBack), [stepBack]);
  return (
    <View style={[styles.page, isFullScreen && styles.turned]}>
      <View style={isFullScreen ? styles.page : styles.picture}>
        <Text color="label/labelPrimary" onPress={turn}>
          Turn
        </Text>
        <Text color="label/labelPrimary" onPress={() => void signInAs('tom')}>
          {isMini ? 'Sign in beside the mini player' : 'Sign in'}
        </Text>
      </View>
      {isFullScreen ? (
        <View style={styles.side}>{comments.renderFullModeVideoSide()}</View>
      ) : (
        <>
          <View testID="box" style={styles.box}>
            <CommunityPreviewBox
              type={comments.communityPreviewBoxType}
              comment={comments.firstComment}
              isLost={comments.isCommentLost}
              getSubscribeEmoticonUrl={comments.getSubscribeEmoticonUrl}
              isLimitComment={parameters.get('exposure') === 'all-hidden'}
              isLimitChatting={parameters.get('exposure') === 'all-hidden'}
              onClickBox={comments.handleBottomSheetComment}
              onChangeType={comments.onChangeListType}
            />
          </View>
          <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
            {comments.renderBottomSheetComment()}
          </View>
        </>
      )}
      {comments.renderBottomModalCommentSetting()}
      {comments.renderCommentAlert()}
    </View>
  );
}

/** The comments of the video `&vodNo=` of `&channelId=`, read by the member `&as=`. With `&chat=` it has a chat too. */
export default function VideoComments() {
  const [isIn, setIsIn] = useState(false);
  useEffect(() => void enter().then(() => setIsIn(true)), []);
  return (
    <>
      {isIn && <Comments />}
      <Toast />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: '100%', aspectRatio: 16 / 9, backgroundColor: '#333' },
  turned: { flexDirection: 'row' },
  side: { width: '38%' },
  box: { padding: 12 },
});
