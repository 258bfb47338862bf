/** A part of an MP4 file: its name, and where it, its content and the next part begin. */
export type Box = { type: string; start: number; end: number; body: number };

/** Somebody has sent something else, which the service answers with this status. */
class NoMp4 extends Error {
  readonly statusCode = 400;
  override message = 'This is no MP4 file.';
}

export function* boxesIn(file: Buffer, from = 0, to = file.length): Generator<Box> {
  for (let start = from; start < to;) {
    const size = to - start < 8 ? 0 : file.readUInt32BE(start);
    if (size < 8 || size > to - start) throw new NoMp4();
    yield { type: file.toString('latin1', start + 4, start + 8), start, end: start + size, body: start + 8 };
    start += size;
  }
}

/** Every box at the end of a path, such as `trak/mdia` for both tracks. */
export function findBoxes(file: Buffer, path: string, from = 0, to = file.length): Box[] {
  const [type, ...rest] = path.split('/');
  const found = [...boxesIn(file, from, to)].filter((box) => box.type === type);
  return rest.length ? found.flatMap(({ body, end }) => findBoxes(file, rest.join('/'), body, end)) : found;
}
