/** The picture that covers the application from its start until this call. */
export type HideSplash = () => void;
