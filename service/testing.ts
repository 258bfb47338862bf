import { commands } from './control/commands';
import type { Command } from './control/commands';
import type { Control } from './control/Control';

/** The control surface of a running service, seen from another process: the same functions, each a promise. */
export type RemoteControl = {
  [Name in Command]: (...given: Parameters<Control[Name]>) => Promise<Awaited<ReturnType<Control[Name]>>>;
};

/** For browser tests: `const service = remoteControl('http://localhost:4000'); await service.endStream({ channelId: 'ann' })`. */
export function remoteControl(origin: string): RemoteControl {
  const call = async (name: Command, given: unknown = {}) => {
    const response = await fetch(`${origin}/control/${name}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(given),
    });
    if (!response.ok) throw new Error(`${name}: ${response.status} ${await response.text()}`);
    return response.json();
  };
  return Object.fromEntries(commands.map((name) => [name, (given: unknown) => call(name, given)])) as RemoteControl;
}
