export { useWindowSize, windowSize } from './dimensions';
