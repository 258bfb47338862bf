/** Viewers and likes of a running stream, for those who watch it. */
export { BcLiveInfoButtonGroup } from './status/BcLiveInfoButtonGroup';
export { BcViewerText } from './status/BcViewerText';
