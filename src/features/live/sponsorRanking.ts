/** A channel's sponsors, for the places beside the live view that show them. */
export { useChatItemRanking } from './hooks/useChatItemRanking';
export { BottomSheetLiveSponsorRanking } from './sheets/BottomSheetLiveSponsorRanking';
