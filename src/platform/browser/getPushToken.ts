import { keepId } from './keepId';

/**
 * Where push messages reach this installation: the service's `/push/{token}`. A phone frame listens there and hands
 * them on; the application listens only when it has no frame.
 */
export const getPushToken = () => keepId('phone.pushToken');
