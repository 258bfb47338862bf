import { randomUUID } from 'node:crypto';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { Recording } from './Recording';

/** What studios have sent since the service started, by the number of the stream. It goes with the service. */
export class Recordings {
  private readonly all = new Map<number, Recording>();
  private folder?: Promise<string>;

  async create(): Promise<Recording> {
    this.folder ??= mkdtemp(path.join(tmpdir(), 'streams-'));
    return Recording.create(path.join(await this.folder, randomUUID()));
  }

  keep(streamIdx: number, recording: Recording) {
    this.all.set(streamIdx, recording);
  }

  get = (streamIdx: number | undefined) => this.all.get(streamIdx ?? 0);

  find = (name: string) => [...this.all.values()].find((recording) => recording.name === name);

  async drop(streamIdx: number) {
    const recording = this.all.get(streamIdx);
    this.all.delete(streamIdx);
    await recording?.remove();
  }

  async clear() {
    await Promise.all([...this.all.keys()].map((idx) => this.drop(idx)));
    if (this.folder) await rm(await this.folder, { recursive: true, force: true });
  }
}
