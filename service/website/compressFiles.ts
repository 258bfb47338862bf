import { randomUUID } from 'node:crypto';
import { readdir, readFile, rename, writeFile } from 'node:fs/promises';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const copies: [ending: string, compress: (content: Buffer) => Promise<Buffer>][] = [
  ['.br', (content) => promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } })],
  ['.gz', (content) => promisify(gzip)(content, { level: 9 })],
];

/**
 * Lays compressed copies beside the large text files of a folder; the website hands them out in their place. A file's name
 * changes with its content, so a copy that is there is right.
 */
export async function compressFiles(folder: string) {
  const names = await readdir(folder, { recursive: true });
  for (const name of names.filter((each) => /\.(js|css|json|svg|ttf|otf)$/.test(each))) {
    for (const [ending, compress] of copies) {
      if (names.includes(name + ending)) continue;
      const copy = path.join(folder, name + ending);
      // Several services may start at once, also in one process, and each writes a file of its own.
      const unfinished = `${copy}.${randomUUID()}`;
      await writeFile(unfinished, await compress(await readFile(path.join(folder, name))));
      await rename(unfinished, copy);
    }
  }
}
