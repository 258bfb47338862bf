export type { LabelRowProps as BottomLayerListItemProps } from './LabelRow';
export { LabelRow as BottomLayerListItem } from './LabelRow';
