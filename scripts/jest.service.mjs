import { TestEnvironment } from 'jest-environment-jsdom';
import { require as load } from 'tsx/cjs/api';

const { createService } = load('../service/server.ts', import.meta.url);

/** What every browser has and jsdom's window lacks, or has in a form of its own that Node's `fetch` refuses. */
const network = { fetch, Headers, Request, Response, FormData, Blob, File, AbortController, AbortSignal };

/** Starts the local service beside each test, which finds both sides in `src/api/testService`. */
export const withService = (Environment, globals) =>
  class extends Environment {
    async setup() {
      await super.setup();
      const service = await createService();
      await service.start(0);
      Object.assign(this.global, globals, { service });
    }

    async teardown() {
      await this.global.service?.stop();
      await super.teardown();
    }
  };

/** A browser's window. A test asks for it in its first line: `@jest-environment ./scripts/jest.service.mjs`. */
export default withService(TestEnvironment, network);
