import { TestEnvironment } from 'jest-environment-jsdom';
import { require as load } from 'tsx/cjs/api';

const { createService } = load('../service/server.ts', import.meta.url);

/** What every browser has and jsdom's window lacks, or has in a form of its own that Node's `fetch` refuses. */
const network = { fetch, Headers, Request, Response, FormData, Blob, File, AbortController, AbortSignal };

/**
 * A browser's window beside which the local service runs. A test asks for it in its first line,
 * `@jest-environment ./scripts/jest.service.mjs`, and finds both sides in `src/api/testService`.
 */
export default class extends TestEnvironment {
  async setup() {
    await super.setup();
    const service = await createService();
    await service.start(0);
    Object.assign(this.global, network, { service });
  }

  async teardown() {
    await this.global.service?.stop();
    await super.teardown();
  }
}
