export { Alert } from './alerts/Alert';
export { EditProfileBox } from './empty/EditProfileBox';
export { EmptyChannel } from './empty/EmptyChannel';
export { ImageEdit } from './empty/ImageEdit';
export { NonContents } from './empty/NonContents';
export { Tooltip } from './fields/Tooltip';
export { TitleSection } from './headers/TitleSection';
export { SegmentedControl } from './tabs/SegmentedControl';
