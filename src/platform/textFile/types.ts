/** Keeps a text where the phone's owner finds it: among the downloads, on an iPhone among the application's documents. */
export type SaveTextFile = (name: string, text: string) => Promise<void>;
