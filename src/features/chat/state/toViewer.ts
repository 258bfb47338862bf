import type { ChatViewerInfo } from '../relay/protocol';

const nobody: ChatViewerInfo = { viewerId: '', chatNickname: '', level: 0 };

/** A relay may leave out who did something, or a part of it. */
export const toViewer = (viewerInfo?: Partial<ChatViewerInfo>): ChatViewerInfo => ({ ...nobody, ...viewerInfo });
