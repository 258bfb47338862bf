import { guide } from '../world/seed/guide';
import { commands } from './commands';

/** The command as it is typed in a shell. No example may hold the single quotes that stand around it. */
function toCall(address: string, name: string, example?: object): string {
  const json = example ? ` -H 'content-type: application/json' -d '${JSON.stringify(example)}'` : '';
  return `curl -X POST ${address}/control/${name}${json}`;
}

/** A page of plain text, which reads the same in a browser and in a terminal. */
export function controlGuide(address: string): string {
  const entries = Object.entries(commands).map(([name, { does, takes, example }]) =>
    [name, `  ${does}`, takes && `  Takes ${takes}`, `  ${toCall(address, name, example)}`].filter(Boolean).join('\n'),
  );
  const world = Object.entries(guide).map(([who, what]) => `${who}\n  ${what}`);
  return [
    'WHAT CAN BE MADE TO HAPPEN\nPaste an example into a terminal.',
    ...entries,
    'WHO IS THERE',
    ...world,
  ].join('\n\n');
}
