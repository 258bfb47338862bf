import type { AddressInfo } from 'node:net';
import { createService } from '../server';
import { Control } from './Control';

const CALL = /^ {2}curl -X POST (\S+)(?: -H 'content-type: application\/json' -d '([^']+)')?$/gm;

it('names every command with an example that works', async () => {
  const service = await createService();
  await service.start(0);
  const { port } = service.app.server.address() as AddressInfo;
  const text = await (await fetch(`http://localhost:${port}/control`)).text();
  const refused: string[] = [];
  const called: string[] = [];
  for (const [call, address, body] of text.matchAll(CALL)) {
    const headers = body ? { 'content-type': 'application/json' } : undefined;
    const response = await fetch(address!, { method: 'POST', headers, body });
    called.push(address!.split('/').at(-1)!);
    if (!response.ok) refused.push(`${call}: ${await response.text()}`);
  }
  await service.stop();
  expect(refused).toEqual([]);
  expect(['constructor', ...called].sort()).toEqual(Object.getOwnPropertyNames(Control.prototype).sort());
});
