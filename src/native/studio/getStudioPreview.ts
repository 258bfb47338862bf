let preview: HTMLVideoElement | undefined;

/** The video element that the camera's view shows. */
export function getStudioPreview(): HTMLVideoElement {
  if (!preview) {
    preview = document.createElement('video');
    preview.muted = true;
    preview.autoplay = true;
    preview.playsInline = true;
    preview.style.cssText = 'display: block; width: 100%; height: 100%; object-fit: contain';
  }
  return preview;
}
