import { createApi } from './createApi';
import { createInstance } from './createInstance';
import { getFreshToken } from './getFreshToken';
import { getSender, replaceToken } from './replaceToken';

export const instance = createInstance({ get: getFreshToken, getSender, replace: replaceToken });

/** The signed-in client. Its requests carry a valid token whenever somebody is signed in. */
export const Api = createApi(instance);
