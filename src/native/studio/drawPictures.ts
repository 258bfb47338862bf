import type { Look, Task } from './Painter';

const canvas = new OffscreenCanvas(1, 1);
const context = canvas.getContext('2d', { alpha: false })!;
const look = {} as Look;
let output: WritableStreamDefaultWriter<VideoFrame>;

const COVER = '#26282b';

function draw(picture: VideoFrame) {
  const { width, height, filter, zoom, isMirrored, isHidden } = look;
  if (isHidden) {
    context.fillStyle = COVER;
    return context.fillRect(0, 0, width, height);
  }
  const { displayWidth, displayHeight } = picture;
  const scale = Math.max(width / displayWidth, height / displayHeight) * zoom;
  context.setTransform(isMirrored ? -scale : scale, 0, 0, scale, width / 2, height / 2);
  context.filter = filter;
  context.drawImage(picture, -displayWidth / 2, -displayHeight / 2);
  context.filter = 'none';
  context.resetTransform();
}

/** Draws a camera's pictures until it closes. Those that come while one is drawn are left out. */
async function drawAll(camera: ReadableStream<VideoFrame>) {
  const pictures = camera.getReader();
  for (;;) {
    const { value: picture } = await pictures.read();
    if (!picture) return;
    draw(picture);
    picture.close();
    // The pictures get times of their own, since each camera counts its own time.
    await output.write(new VideoFrame(canvas, { timestamp: performance.now() * 1000 }));
  }
}

self.onmessage = ({ data }: MessageEvent<Task>) => {
  if (data.output) output = data.output.getWriter();
  if (data.look) {
    Object.assign(look, data.look);
    const { width, height } = look;
    // Setting a size empties the canvas, also when it stays the same.
    if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
  }
  if (data.camera) void drawAll(data.camera);
};
