import { eventEmitter } from '@/platform/eventEmitter';

const EVENT = 'write_lost';

/** Hears that something was sent in vain, as far as anybody knows, since the server didn't answer. */
export const onLostWrite = (listener: () => void) => eventEmitter.addListener(EVENT, listener);

export const announceLostWrite = () => eventEmitter.emit(EVENT, undefined);
