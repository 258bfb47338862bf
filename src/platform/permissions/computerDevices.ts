import type { PhonePermissionStatus } from '../browser/protocol';

/** The devices that a browser lets a page use only after it has asked the person. */
export type ComputerDevice = 'camera' | 'microphone';

export type DeviceAnswers = Partial<Record<ComputerDevice, PhonePermissionStatus>>;

async function readDevice(device: ComputerDevice): Promise<PhonePermissionStatus> {
  try {
    const { state } = await navigator.permissions.query({ name: device });
    return state === 'prompt' ? 'denied' : state === 'denied' ? 'blocked' : 'granted';
  } catch {
    // Some browsers tell only when they are asked for the device itself.
    return 'denied';
  }
}

export async function readDevices(devices: ComputerDevice[]): Promise<DeviceAnswers> {
  return Object.fromEntries(await Promise.all(devices.map(async (device) => [device, await readDevice(device)])));
}

/** A page asks by opening the devices, here for a moment and both with one question. */
export async function requestDevices(devices: ComputerDevice[]): Promise<DeviceAnswers> {
  const answers = await readDevices(devices);
  if (devices.every((device) => answers[device] === 'granted')) return answers;
  try {
    const stream = await navigator.mediaDevices.getUserMedia({
      video: devices.includes('camera'),
      audio: devices.includes('microphone'),
    });
    stream.getTracks().forEach((track) => track.stop());
  } catch (error) {
    // A computer without a camera has refused nothing: whoever opens the camera finds out.
    if ((error as DOMException).name === 'NotAllowedError') return readDevices(devices);
  }
  return Object.fromEntries(devices.map((device) => [device, 'granted']));
}
