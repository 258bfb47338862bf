const keys: Record<string, string> = {
  comment: 'common.commentInputDefaultPlaceholder',
  reply: 'common.replyInputDefaultPlaceholder',
  block: 'common.chatInputChatBlockPlaceholder',
  freezing: 'common.chatInputFreezingPlaceholder',
  login: 'common.chatInputLoginPlaceholder',
  timeout: 'common.chatInputTimeoutPlaceholder',
};

/** The key of the text that an input shows while it is empty, by its `inputStatusType`. */
export const getInputPlaceholder = (inputStatusType: string): string =>
  keys[inputStatusType] ?? 'common.chatInputDefaultPlaceholder';
