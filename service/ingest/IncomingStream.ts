import type { Recording } from '../media/Recording';
import type { Recordings } from '../media/Recordings';
import type { PushHub } from '../push/PushHub';
import { goOffAir, goOnAir } from '../relay/onAir';
import type { Relay } from '../relay/Relay';
import { runningStream } from '../world/streams';
import { SECOND } from '../world/times';
import type { World } from '../world/World';

/** A stream of which nothing arrives for so long has ended. A busy computer may send nothing for half of that time. */
const SILENCE = 20 * SECOND;

export interface IngestOptions {
  world: World;
  relay: Relay;
  push: PushHub;
  recordings: Recordings;
}

/**
 * One stream that a studio sends, from its first part to its end. The channel is on the air from the first picture on,
 * so that whoever opens it finds something to play.
 */
export class IncomingStream {
  private streamIdx?: number;
  private parts = 0;
  private isOver = false;
  private silence?: NodeJS.Timeout;
  private work: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly service: IngestOptions,
    private readonly channelId: string,
    /** The studio's own name for the stream. */
    readonly id: string,
    private readonly recording: Recording,
  ) {
    this.hear();
  }

  /** False once the stream is over, by whomever it was ended. */
  get isOpen(): boolean {
    const running = runningStream(this.service.world, this.channelId);
    return !this.isOver && running?.idx === this.streamIdx;
  }

  /** A part may take long to arrive; each piece of it is a sign of life. */
  hear() {
    clearTimeout(this.silence);
    this.silence = setTimeout(() => void this.end(), SILENCE);
  }

  /** A part that is sent again, because its answer was lost, is taken once. */
  add(part: Buffer, number: number): Promise<void> {
    return this.inTurn(async () => {
      if (number < this.parts) return;
      this.parts = number + 1;
      await this.recording.add(part);
      if (this.streamIdx || !this.recording.segments.length) return;
      const startedAt = this.service.world.now() - Math.round(this.recording.duration * SECOND);
      const { idx } = goOnAir(this.service, this.channelId, { startedAt });
      this.streamIdx = idx;
      this.service.recordings.keep(idx, this.recording);
    });
  }

  end(): Promise<void> {
    return this.inTurn(async () => {
      if (this.isOver) return;
      if (this.isOpen && this.streamIdx) goOffAir(this.service, this.channelId, 'ended', this.lastPictureAt());
      this.isOver = true;
      clearTimeout(this.silence);
      await this.forgetShort();
    });
  }

  /** When the stream's last picture was made. The silence after it, which ended the stream, doesn't count. */
  private lastPictureAt(): number {
    const { startedAt } = this.service.world.streams.get(this.streamIdx!)!;
    return startedAt + Math.round(this.recording.duration * SECOND);
  }

  /** Removes the recording of a stream that has left no replay, since nobody will ask for it again. */
  private async forgetShort() {
    const { world, recordings } = this.service;
    const isReplay = [...world.videos.values()].some(({ streamIdx }) => streamIdx && streamIdx === this.streamIdx);
    if (isReplay) return;
    if (this.streamIdx) await recordings.drop(this.streamIdx);
    else await this.recording.remove();
  }

  private inTurn(work: () => Promise<void>): Promise<void> {
    const done = this.work.then(work);
    this.work = done.catch(() => {});
    return done;
  }
}
