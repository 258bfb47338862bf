/**
 * What a channel's community shows of comments. Its tab calls the hook once, names the chosen post, and places what the
 * hook draws; the posts' own texts and buttons are drawn by the same parts.
 */
export { ChatCommentFunctionTop } from './components/ChatCommentFunctionTop';
export { CommentText, useFold } from './components/CommentText';
export { useChannelComment } from './hooks/useChannelComment';
export { ChannelCommentHost } from './sheets/BottomSheetChannelComment';
