/** For whoever lays controls over a picture that is no player's. */
export { Shade } from './components/Shade';
export { useShadowDim } from './hooks/useShadowDim';
