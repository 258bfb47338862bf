/** The two texts that a streamer gives the chat, each saved with the flag that shows it to viewers. */
export const chatTexts = {
  notice: {
    text: 'chatNotice',
    flag: 'isChatNotice',
    limit: 200,
    title: 'broadcast.bottomSheetChatNoticeSettingTitle',
    label: 'broadcast.bottomSheetChatNoticeSettingInputLabel',
    placeholder: 'broadcast.bottomSheetChatNoticeSettingInputPlaceholder',
    exposure: 'broadcast.bottomSheetChatNoticeSettingExposureLabel',
    save: 'broadcast.bottomSheetChatNoticeSettingSaveButtonText',
  },
  rule: {
    text: 'chatRule',
    flag: 'isChatRule',
    limit: 1000,
    title: 'broadcast.bottomSheetChatRuleSettingTitle',
    label: 'broadcast.bottomSheetChatRuleSettingInputLabel',
    placeholder: 'broadcast.bottomSheetChatRuleSettingInputPlaceholder',
    exposure: 'broadcast.bottomSheetChatRuleSettingExposureLabel',
    save: 'broadcast.bottomSheetChatRuleSettingSaveButtonText',
  },
} as const;

export type ChatTextKind = keyof typeof chatTexts;
