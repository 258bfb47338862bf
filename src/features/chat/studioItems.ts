/** The chat's rows, chips and tiles of the broadcast studio and of the channel's screen. */
export { BcChatEmoticonInput } from './inputs/BcChatEmoticonInput';
export { BcChatSysMsg } from './rows/BcChatSysMsg';
export { BcChatUserMsg } from './rows/BcChatUserMsg';
export { BcNewsfeedListItem } from './rows/BcNewsfeedListItem';
export { BcRankListItem } from './rows/BcRankListItem';
export { BcStartNumberFrame } from './status/BcStartNumberFrame';
export { ButtonBcChatAddMenu } from './status/ButtonBcChatAddMenu';
export { ChatParticipantProfile } from './status/ChatParticipantProfile';
export { ChipBcParticipant } from './status/ChipBcParticipant';
export { ChipBcTime } from './status/ChipBcTime';
export { getChatMessageType } from './state/getChatMessageType';
export { toMessageText } from './state/toMessageText';
