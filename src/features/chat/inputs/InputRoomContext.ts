import { createContext } from 'react';

/** The height that there is for an input. It grows with its text only so far. */
export const InputRoomContext = createContext(Infinity);
