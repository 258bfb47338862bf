export type { LabelRowProps as BottomSheetListItemProps } from './LabelRow';
export { LabelRow as BottomSheetListItem } from './LabelRow';
