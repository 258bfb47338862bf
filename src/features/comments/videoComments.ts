/**
 * What a video's screen shows of its comments: it calls the hook once, places what the hook draws, and shows the preview
 * box under the video's information.
 */
export { CommunityPreviewBox } from './components/CommunityPreviewBox';
export { useVideoLogin } from './hooks/useVideoLogin';
export { useVodCommentAndChat } from './hooks/useVodCommentAndChat';
