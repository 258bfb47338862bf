import type { ApiFailure } from '../records/errors';

declare module '@tanstack/react-query' {
  interface Register {
    defaultError: ApiFailure;
  }
}
