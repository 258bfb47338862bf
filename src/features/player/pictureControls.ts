/** For features that lay controls over another picture than a player's, such as the studio's camera. */
export { Shade } from './components/Shade';
export { useShadowDim } from './hooks/useShadowDim';
