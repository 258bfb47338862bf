import type { StudioAction } from '@/features/broadcast/state/studioActions';
import { BROADCAST_QUALITY, toBitsPerSecond } from '../studioQuality';
import type { StudioInitConfig } from '../types';
import { Camera } from './Camera';
import { filters } from './filters';
import { Painter } from './Painter';
import { Uplink } from './Uplink';

/** The formats of the recording. Browsers that can't make the first one make the second. */
const formats = ['video/mp4;codecs=avc1.42E01E,opus', 'video/mp4;codecs=avc1.42E01E,mp4a.40.2'];

/** How long a part of the recording is, in milliseconds. Each part begins with a whole picture. */
const PART_TIME = 2000;

/**
 * The browser's studio. What the camera sees is drawn anew, with filter, mirror and zoom; that is the preview, and what
 * viewers get.
 */
export class Studio {
  private readonly painter: Painter;
  private readonly camera = new Camera((track) => {
    track.onended = this.onDeviceLost;
    this.painter.watch(track);
  });
  private sound?: MediaStreamTrack;
  private recorder?: MediaRecorder;
  private isUpright = true;
  private quality: { width: number; height: number; bitrate: number };
  private isClosed = false;

  /** `onDeviceLost` tells that somebody has unplugged or forbidden the camera or the microphone. */
  constructor(
    private readonly preview: HTMLVideoElement,
    private readonly config: StudioInitConfig,
    private readonly onDeviceLost: () => void,
  ) {
    this.quality = config;
    const isMirrored = config.enable_front_mirror;
    this.painter = new Painter({ ...this.getSize(), filter: filters[0]!, zoom: 1, isMirrored, isHidden: false });
    preview.srcObject = new MediaStream([this.painter.track]);
  }

  /** Rejects when the camera or the microphone can't be had. */
  async open() {
    await this.camera.want({ width: this.config.width, height: this.config.height, frameRate: 30 });
    await this.camera.open(this.config.is_backside ? 'backside' : 'front');
    const microphone = await navigator.mediaDevices.getUserMedia({ audio: true });
    this.sound = microphone.getAudioTracks()[0]!;
    this.sound.onended = this.onDeviceLost;
    if (this.isClosed) this.sound.stop();
  }

  get has60Fps() {
    return this.camera.highestFrameRate >= 60;
  }

  close() {
    this.isClosed = true;
    this.stop();
    this.camera.close();
    this.painter.close();
    this.sound?.stop();
    this.preview.srcObject = null;
  }

  turn(isUpright: boolean) {
    this.isUpright = isUpright;
    this.fitPicture();
  }

  zoomTo(zoom: number) {
    this.painter.change({ zoom });
  }

  /** Sends the stream until `stop`. `onLost` tells that the service no longer takes it. */
  start(url: string, onLost: () => void) {
    const stream = new MediaStream([this.painter.track]);
    if (this.sound) stream.addTrack(this.sound);
    const recorder = new MediaRecorder(stream, {
      mimeType: formats.find((format) => MediaRecorder.isTypeSupported(format)),
      videoBitsPerSecond: toBitsPerSecond(this.quality.bitrate),
      videoKeyFrameIntervalDuration: PART_TIME,
    } as MediaRecorderOptions);
    const uplink = new Uplink(url, onLost);
    recorder.ondataavailable = ({ data }) => data.size && uplink.send(data);
    recorder.onstop = () => uplink.end();
    recorder.start(PART_TIME / 4);
    this.recorder = recorder;
  }

  stop() {
    if (this.recorder?.state === 'recording') this.recorder.stop();
    this.recorder = undefined;
    this.fitPicture();
  }

  process(action: StudioAction) {
    switch (action.request_type) {
      case 5:
        return this.camera.open(action.is_backside ? 'backside' : 'front');
      case 7:
        return this.painter.change({ filter: filters[action.type] });
      case 8:
        return this.camera.light(action.enable);
      case 10:
        if (this.sound) this.sound.enabled = !action.enable;
        return;
      case 11:
        this.quality = BROADCAST_QUALITY[action.type];
        this.fitPicture();
        return this.camera.want({ width: this.quality.width, height: this.quality.height });
      case 15:
        return this.camera.want({ frameRate: action.frame_rate });
      case 16:
        return this.painter.change({ isHidden: !action.is_camera_visible });
      case 17:
        return this.painter.change({ isMirrored: action.enable });
    }
  }

  private getSize() {
    const { width, height } = this.quality;
    return this.isUpright ? { width: height, height: width } : { width, height };
  }

  /** A stream keeps the size with which it began. */
  private fitPicture() {
    if (!this.recorder) this.painter.change(this.getSize());
  }
}
