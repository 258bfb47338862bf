/** The spinner of a list that is pulled down, for the lists of other features. */
export { usePullToRefresh } from './hooks/usePullToRefresh';
