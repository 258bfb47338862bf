import { keepEscape } from '../browser/keepEscape';
import { toPhotoSize } from './photoSize';
import { toPicture } from './toPicture';

const styles = `
.camera {
  box-sizing: border-box; width: 100%; height: 100%; max-width: none; max-height: none; margin: 0; padding: 0;
  border: 0; background: #000;
}
.camera[open] { display: flex; flex-direction: column; }
.camera video { flex: 1; min-height: 0; object-fit: contain; }
.camera footer { display: grid; grid-template-columns: 1fr 72px 1fr; align-items: center; padding: 24px 16px; }
.camera button { border: 0; background: none; color: #fff; font: 500 16px system-ui, sans-serif; cursor: pointer; }
.camera button:focus-visible { outline: 2px solid #3d7fff; outline-offset: 4px; }
.camera .shutter { width: 72px; height: 72px; border: 4px solid #000; border-radius: 50%; background: #fff;
  box-shadow: 0 0 0 3px #fff; }
.camera .shutter:active { background: #ccc; }
`;

function createButton(name: string, className = '') {
  const button = document.createElement('button');
  if (className) button.ariaLabel = name;
  else button.textContent = name;
  button.className = className;
  return button;
}

/** Plays the phone's camera with that of the computer, over everything else. Gives nothing when the person cancels. */
export async function takePhoto(): Promise<Blob | null> {
  const stream = await navigator.mediaDevices.getUserMedia({ video: true });
  const dialog = Object.assign(document.createElement('dialog'), { className: 'camera', ariaLabel: 'Camera' });
  const video = Object.assign(document.createElement('video'), { autoplay: true, muted: true, srcObject: stream });
  const [cancel, shutter] = [createButton('Cancel'), createButton('Take the photo', 'shutter')];
  const style = document.createElement('style');
  const row = document.createElement('footer');
  style.textContent = styles;
  row.append(cancel, shutter);
  dialog.append(style, video, row);
  document.body.append(dialog);
  dialog.showModal();

  const open = new AbortController();
  try {
    return await new Promise((resolve, reject) => {
      cancel.onclick = () => resolve(null);
      shutter.onclick = () => {
        const size = toPhotoSize({ width: video.videoWidth, height: video.videoHeight });
        if (video.videoWidth) toPicture(video, size).then(resolve, reject);
      };
      keepEscape(open.signal, () => resolve(null));
    });
  } finally {
    open.abort();
    stream.getTracks().forEach((track) => track.stop());
    dialog.remove();
  }
}
