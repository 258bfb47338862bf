import type { StudioAction } from '@/features/broadcast/state/studioActions';
import { BROADCAST_QUALITY } from '../studioQuality';
import type { StudioInitConfig } from '../types';
import { Camera } from './Camera';
import { createTicker } from './createTicker';
import { filters } from './filters';
import { Uplink } from './Uplink';

/** Browsers that can't make the first record the second. */
const formats = ['video/mp4;codecs=avc1.42E01E,opus', 'video/mp4;codecs=avc1.42E01E,mp4a.40.2'];

/** Each part begins with a whole picture. */
const PART_TIME = 2000;

const COVER = '#26282b';

/**
 * The browser's studio. What the camera sees is drawn on a canvas, with filter, mirror and zoom; that canvas is the
 * preview, and what viewers get.
 */
export class Studio {
  private readonly camera = new Camera();
  private readonly ticker = createTicker(() => this.draw(), 30);
  private readonly context: CanvasRenderingContext2D;
  private sound?: MediaStreamTrack;
  private recorder?: MediaRecorder;
  private isUpright = true;
  private quality: { width: number; height: number; bitrate: number };
  private filter = filters[0]!;
  private isMirrored: boolean;
  private isPictureOn = true;
  private isClosed = false;
  /** Which of the camera's pictures was drawn last. */
  private drawnTime = -1;
  zoom = 1;

  constructor(
    private readonly canvas: HTMLCanvasElement,
    private readonly config: StudioInitConfig,
  ) {
    this.context = canvas.getContext('2d', { alpha: false })!;
    this.quality = config;
    this.isMirrored = config.enable_front_mirror;
    this.fitCanvas();
  }

  /** Rejects when the camera or the microphone can't be had. */
  async open() {
    await this.camera.want({ width: this.config.width, height: this.config.height, frameRate: 30 });
    await this.camera.open(this.config.is_backside ? 'backside' : 'front');
    const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
    this.sound = microphone.getAudioTracks()[0];
    if (this.isClosed) this.sound?.stop();
  }

  get has60Fps() {
    return this.camera.highestFrameRate >= 60;
  }

  close() {
    this.isClosed = true;
    this.stop();
    this.ticker.stop();
    this.camera.close();
    this.sound?.stop();
    this.context.clearRect(0, 0, this.canvas.width, this.canvas.height);
  }

  turn(isUpright: boolean) {
    this.isUpright = isUpright;
    this.fitCanvas();
  }

  /** Sends the stream until `stop`. `onLost` tells that the service no longer takes it. */
  start(url: string, onLost: () => void) {
    const stream = this.canvas.captureStream();
    if (this.sound) stream.addTrack(this.sound);
    const recorder = new MediaRecorder(stream, {
      mimeType: formats.find((format) => MediaRecorder.isTypeSupported(format)),
      videoBitsPerSecond: this.quality.bitrate * 1000,
      videoKeyFrameIntervalDuration: PART_TIME,
    } as MediaRecorderOptions);
    const uplink = new Uplink(url, onLost);
    recorder.ondataavailable = ({ data }) => data.size && uplink.send(data);
    recorder.onstop = () => {
      uplink.end();
      stream.getVideoTracks().forEach((track) => track.stop());
    };
    recorder.start(PART_TIME / 4);
    this.recorder = recorder;
  }

  stop() {
    if (this.recorder?.state === 'recording') this.recorder.stop();
    this.recorder = undefined;
    this.fitCanvas();
  }

  process(action: StudioAction) {
    switch (action.request_type) {
      case 5:
        return this.camera.open(action.is_backside ? 'backside' : 'front');
      case 7:
        this.filter = filters[action.type] ?? this.filter;
        return;
      case 8:
        return this.camera.light(action.enable);
      case 10:
        if (this.sound) this.sound.enabled = !action.enable;
        return;
      case 11:
        this.quality = BROADCAST_QUALITY[action.type];
        this.fitCanvas();
        return this.camera.want({ width: this.quality.width, height: this.quality.height });
      case 15:
        this.ticker.setRate(action.frame_rate);
        return this.camera.want({ frameRate: action.frame_rate });
      case 16:
        this.isPictureOn = action.is_camera_visible;
        return;
      case 17:
        this.isMirrored = action.enable;
    }
  }

  /** A stream keeps the size with which it began. */
  private fitCanvas() {
    if (this.recorder) return;
    const { width, height } = this.quality;
    this.canvas.width = this.isUpright ? height : width;
    this.canvas.height = this.isUpright ? width : height;
  }

  private draw() {
    const { canvas, context, camera } = this;
    const { width, height } = canvas;
    if (!this.isPictureOn) {
      context.fillStyle = COVER;
      return context.fillRect(0, 0, width, height);
    }
    const { videoWidth, videoHeight, currentTime } = camera.picture;
    // Drawing costs more than all else here, and many cameras are slower than the stream.
    if (!videoWidth || currentTime === this.drawnTime) return;
    this.drawnTime = currentTime;
    const scale = Math.max(width / videoWidth, height / videoHeight) * this.zoom;
    context.setTransform(this.isMirrored ? -scale : scale, 0, 0, scale, width / 2, height / 2);
    context.filter = this.filter;
    context.drawImage(camera.picture, -videoWidth / 2, -videoHeight / 2);
    context.filter = 'none';
    context.resetTransform();
  }
}
