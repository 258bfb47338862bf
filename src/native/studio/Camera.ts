export type Side = 'front' | 'backside';

const facing = { front: 'user', backside: 'environment' };

/** A computer's second camera stands for the back of a phone. With a single one, both sides show the same. */
async function chooseCamera(side: Side): Promise<MediaTrackConstraints> {
  const devices = await navigator.mediaDevices.enumerateDevices();
  const cameras = devices.filter(({ kind, deviceId }) => kind === 'videoinput' && deviceId);
  const [first, second] = cameras;
  const isPhone = cameras.some((camera) => 'getCapabilities' in camera && facesAway(camera as InputDeviceInfo));
  if (isPhone || !second) return { facingMode: facing[side] };
  return { deviceId: (side === 'front' ? first : second)?.deviceId };
}

const facesAway = (camera: InputDeviceInfo) => camera.getCapabilities().facingMode?.includes('environment') ?? false;

/** The computer's camera, of which one side is open at a time. */
export class Camera {
  private stream?: MediaStream;
  private isClosed = false;
  private wanted: MediaTrackConstraints = {};

  /** `onOpen` gets the pictures of each side that opens. */
  constructor(private readonly onOpen: (track: MediaStreamTrack) => void) {}

  async open(side: Side) {
    // Many phones open a camera only once the other is closed.
    this.stopTracks();
    const video = { ...this.wanted, ...(await chooseCamera(side)) };
    const stream = await navigator.mediaDevices.getUserMedia({ video });
    this.stopTracks();
    this.stream = stream;
    if (this.isClosed) this.stopTracks();
    else this.onOpen(stream.getVideoTracks()[0]!);
  }

  get highestFrameRate(): number {
    return this.track?.getCapabilities?.().frameRate?.max ?? 0;
  }

  /** Asks for pictures of the stream's size: larger ones would only cost time. */
  async want(wanted: { width?: number; height?: number; frameRate?: number }) {
    this.wanted = { ...this.wanted, ...wanted };
    await this.track?.applyConstraints(this.wanted);
  }

  /** Switches the camera's light. A camera without one refuses. */
  async light(isOn: boolean) {
    const torch = { torch: isOn } as MediaTrackConstraintSet;
    await this.track?.applyConstraints({ ...this.wanted, advanced: [torch] });
  }

  close() {
    this.isClosed = true;
    this.stopTracks();
  }

  private get track() {
    return this.stream?.getVideoTracks()[0];
  }

  private stopTracks() {
    this.stream?.getTracks().forEach((track) => track.stop());
  }
}
