/** Keeps a text where the phone's owner finds it: in the downloads, on an iPhone in the application's documents. */
export type SaveTextFile = (name: string, text: string) => Promise<void>;
