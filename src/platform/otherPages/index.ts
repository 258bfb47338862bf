import type { ReloadWhenStored } from './types';

/** A phone runs the application once. */
export const reloadWhenStored: ReloadWhenStored = () => undefined;
