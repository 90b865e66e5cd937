/**
 * Draws an animation on a canvas that is never attached to the page, records its stream and
 * resolves to an object URL. The URL holds the recording in memory until it is revoked or the page
 * goes away.
 */
const WIDTH = 640;
const HEIGHT = 360;
const LENGTH_MS = 2_500;

/** Records a short film in the browser, so that the players have something true to play. */
export async function recordFilm(): Promise<string> {
  const canvas = document.createElement("canvas");
  canvas.width = WIDTH;
  canvas.height = HEIGHT;
  const paint = canvas.getContext("2d");
  if (!paint) throw new Error("This browser cannot draw.");

  const started = performance.now();
  const draw = () => {
    const share = Math.min(1, (performance.now() - started) / LENGTH_MS);
    paint.fillStyle = "#eaeefa";
    paint.fillRect(0, 0, WIDTH, HEIGHT);
    paint.fillStyle = "#ffffff";
    paint.fillRect(220, 40, 200, 280);
    for (let line = 0; line < 8; line++) {
      paint.fillStyle = line === 2 ? "#e8543f" : "#d8d4cd";
      paint.fillRect(244, 72 + line * 28, 150 * Math.min(1, Math.max(0, share * 9 - line)), 8);
    }
    if (share < 1) requestAnimationFrame(draw);
  };

  const recorder = new MediaRecorder(canvas.captureStream(30), { mimeType: "video/webm" });
  const pieces: Blob[] = [];
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  // The recorder delivers its last data before the stop event, so pieces is complete once this
  // resolves.
  const stopped = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  recorder.start();
  draw();
  setTimeout(() => recorder.stop(), LENGTH_MS);
  await stopped;
  return URL.createObjectURL(new Blob(pieces, { type: "video/webm" }));
}
