import { test as base } from '@playwright/test';
import { createService } from '@service/server';
import type { RunningService } from '@service/server';

/** A test with a local service of its own, freshly seeded. `page.goto('/')` opens the application on it. */
export const test = base.extend<{ service: RunningService }>({
  service: [
    async ({}, use, { parallelIndex }) => {
      const service = await createService();
      await service.start(4200 + parallelIndex * 2);
      await use(service);
      await service.stop();
    },
    { auto: true },
  ],
  baseURL: async ({}, use, { parallelIndex }) => use(`http://localhost:${4200 + parallelIndex * 2}`),
});

export { expect } from '@playwright/test';
