import { test as base } from '@playwright/test';
import { createService } from '@service/server';
import type { RunningService } from '@service/server';

/** The first port of the services. Each worker's service takes two; another run beside this one needs others. */
const firstPort = Number(process.env.E2E_PORT ?? 4200);

/** A test with a local service of its own, freshly seeded. `page.goto('/')` opens the application on it. */
export const test = base.extend<{ service: RunningService }>({
  service: [
    async ({}, use, { parallelIndex }) => {
      const service = await createService();
      await service.start(firstPort + parallelIndex * 2);
      await use(service);
      await service.stop();
    },
    { auto: true },
  ],
  baseURL: async ({}, use, { parallelIndex }) => use(`http://localhost:${firstPort + parallelIndex * 2}`),
});

export { expect } from '@playwright/test';
