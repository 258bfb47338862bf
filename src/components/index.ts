/**
 * For screens alone, like `library`, which has dialogs, titles and what stands for missing content. Whatever screens
 * are made of imports from the file that defines it. So do the screens of the start: both bring the chat along.
 */
export * from './layout';
export { BottomSheetVideoReport } from './player/BottomSheetVideoReport';
export { EmoteListGroup } from '@/features/chat/emoticons/EmoteListGroup';
