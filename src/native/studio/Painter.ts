/** How the camera's pictures become the stream's. */
export interface Look {
  width: number;
  height: number;
  /** What a canvas takes as its filter. */
  filter: string;
  zoom: number;
  isMirrored: boolean;
  /** A plain cover shows in place of the picture. */
  isHidden: boolean;
}

/** What the painter's thread is told. */
export interface Task {
  output?: WritableStream<VideoFrame>;
  camera?: ReadableStream<VideoFrame>;
  look?: Partial<Look>;
}

/**
 * Draws the camera's pictures in a worker. Without a graphics card the drawing takes most of a thread, which the page
 * can't spare, and a page in the background would be slowed down. `track` carries the drawn pictures.
 */
export class Painter {
  readonly track = new MediaStreamTrackGenerator({ kind: 'video' });
  private readonly thread = new Worker(new URL('./drawPictures', window.location.href));

  constructor(look: Look) {
    const output = this.track.writable;
    this.tell({ output, look }, [output]);
  }

  change(look: Partial<Look>) {
    this.tell({ look });
  }

  /** Draws what this camera sees, until it closes. */
  watch(track: MediaStreamTrack) {
    const camera = new MediaStreamTrackProcessor({ track }).readable;
    this.tell({ camera }, [camera]);
  }

  close() {
    this.thread.terminate();
    this.track.stop();
  }

  private tell(task: Task, given: Transferable[] = []) {
    this.thread.postMessage(task, given);
  }
}
