import { createApi } from './createApi';
import { createInstance } from './createInstance';
import { getFreshToken } from './getFreshToken';

export const instance = createInstance(getFreshToken);

/** The signed-in client. Its requests carry a valid token whenever somebody is signed in. */
export const Api = createApi(instance);
