// `node media/films/make.mjs` makes the films of client/public/video from the pages beside it; names after the command
// make only those. The introduction shows the product itself: start it first, or say where it runs with PRODUCT.
import { execFileSync, spawn } from "node:child_process";
import { once } from "node:events";
import { mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { loadModule } from "../../scripts/load-module.mjs";
import { openWorkshop, root } from "../workshop.mjs";
import { photographScreens } from "./screens.mjs";
import { record } from "./sound.mjs";

const work = join(root, "dist", "films");
const target = join(root, "client", "public", "video");
const room = join(root, "backend", "voice", "media", "films");
const product = process.env.PRODUCT ?? "http://localhost:4173/zelmora/";

// The client's modules publish their names on the window.
globalThis.window ??= globalThis;
const spoken = {
  "zelmora-intro-45s": async () => (await loadModule("client/workspace/intro.ts")).CE_INTRO.transcript,
  "murmuro-ugc-30s": async () => (await loadModule("client/jobs/promo/catalogue.ts")).ZM_MURMURO_TRANSCRIPT,
};

const WIDE = [1280, 720];
const TALL = [540, 960];
/**
 * `languages`: the film is made in each; only the English narrator has a voice, so the others have music alone. `says`: when each sentence of the transcript begins. `poster`: the second that stands for the film. */
const FILMS = {
  "zelmora-intro-45s": {
    size: WIDE,
    poster: 4.6,
    quality: 25,
    music: true,
    says: [0.9, 5.9, 8.6, 11.1, 17.5, 24.3, 27.5, 30.6, 39.3, 40.5],
    screens: true,
    languages: ["en", "de", "th"],
  },
  // The start page waits for this poster, and shows it faintly.
  "zelmora-hero-loop": { size: [960, 540], poster: 2.4, posterQuality: 50, quality: 27, webm: true },
  "murmuro-ugc-30s": { size: TALL, poster: 4, quality: 26, music: true, says: [0.7, 7, 12.5, 19, 23.4] },
  "murmuro-tour-30s": { size: WIDE, poster: 2, quality: 26, music: true },
  "murmuro-hero-loop": { size: TALL, poster: 6, quality: 27 },
  "murmuro-intro": { size: WIDE, poster: 3, quality: 27 },
  "murmuro-live-run": { size: [1400, 574], poster: 6, quality: 27 },
  "odalie-portrait": { size: [720, 960], poster: 0, quality: 33, webm: true },
  "odalie-ready-portrait": { size: [480, 560], poster: 0, quality: 33, webm: true },
  "odalie-thumb": { size: [360, 360], poster: 0, quality: 33, webm: true },
  // Her picture in a meeting, which the backend sends.
  "odalie-listening": { size: [768, 432], sent: true },
  "odalie-speaking": { size: [768, 432], sent: true },
};
const FRAMES_A_SECOND = 25;

const { browser, site, close } = await openWorkshop();

const options = (text) => text.split(" ");
const ffmpeg = (...args) => execFileSync("ffmpeg", ["-y", "-v", "error", ...args.flat()]);

/** Photographs the page moment by moment into a film of nearly full quality, and once for a poster. */
async function photograph({ page: film, name, language }, { size: [width, height], poster, posterQuality = 80 }, file) {
  const page = await browser.newPage({ viewport: { width, height } });
  await page.goto(`${site}/media/films/pages/${film}.html?lang=${language}`, { waitUntil: "networkidle" });
  await page.evaluate(() => document.fonts.ready);
  const seconds = await page.evaluate(() => globalThis.film.seconds);
  const screen = await page.context().newCDPSession(page);
  const input = options(`-f image2pipe -c:v mjpeg -framerate ${FRAMES_A_SECOND} -i -`);
  const output = options("-c:v libx264 -preset veryfast -crf 8 -pix_fmt yuv420p -threads 2");
  const encoder = spawn("ffmpeg", ["-y", "-v", "error", ...input, ...output, file], {
    stdio: ["pipe", "inherit", "inherit"],
  });
  for (let frame = 0; frame < seconds * FRAMES_A_SECOND; frame++) {
    await page.evaluate((time) => globalThis.film.seek(time), frame / FRAMES_A_SECOND);
    const { data } = await screen.send("Page.captureScreenshot", { format: "jpeg", quality: 96 });
    if (!encoder.stdin.write(Buffer.from(data, "base64"))) await once(encoder.stdin, "drain");
  }
  encoder.stdin.end();
  await once(encoder, "close");
  if (poster !== undefined) {
    await page.evaluate((time) => globalThis.film.seek(time), poster);
    const { data } = await screen.send("Page.captureScreenshot", { format: "webp", quality: posterQuality });
    writeFileSync(join(target, `${name}.webp`), Buffer.from(data, "base64"));
  }
  await page.close();
  return seconds;
}

/** The film as browsers take it. The pictures come in a camera's colour matrix, films are shown in television's. */
function encode(name, { quality, webm }, raw, sound) {
  const file = (ending) => join(target, `${name}.${ending}`);
  const look = ["-vf", "scale=in_color_matrix=bt601:out_color_matrix=bt709:flags=accurate_rnd+full_chroma_int"];
  const colors = options("-pix_fmt yuv420p -colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv");
  const h264 = options(`-c:v libx264 -preset slow -crf ${quality} -movflags +faststart`);
  // Nobody searches in a loop, so it needs few whole pictures.
  const vp9 = options(`-c:v libvpx-vp9 -b:v 0 -crf ${quality + 12} -g 300 -row-mt 1`);
  const speech = sound ? options("-c:a aac -b:a 96k") : [];
  ffmpeg("-i", raw, sound ? ["-i", sound] : [], look, h264, colors, speech, file("mp4"));
  if (webm) ffmpeg("-i", raw, look, vp9, colors, file("webm"));
}

/**
 * The film as it goes over the line: every sixth picture is whole, so that one film can take over from the other there,
 * and whoever lost something sees her again within half a second.
 */
function encodeForMeeting(name, raw) {
  const vp8 = options(
    "-vf framestep=2 -c:v libvpx -b:v 2M -crf 40 -qmin 20 -qmax 50 -g 6 -keyint_min 6 -auto-alt-ref 0",
  );
  ffmpeg("-i", raw, vp8, options("-deadline good -cpu-used 0 -pix_fmt yuv420p"), join(room, `${name}.ivf`));
}

mkdirSync(work, { recursive: true });
mkdirSync(target, { recursive: true });
mkdirSync(room, { recursive: true });
const wanted = process.argv.slice(2);
const cuts = (wanted.length ? wanted : Object.keys(FILMS)).flatMap((page) =>
  (FILMS[page].languages ?? ["en"]).map((language) => ({
    page,
    language,
    name: language === "en" ? page : `${page}-${language}`,
  })),
);
for (const cut of cuts) {
  const { page, name, language } = cut;
  const film = FILMS[page];
  if (film.screens) await photographScreens(browser, { product, language, folder: join(work, "screens") });
  const raw = join(work, `${name}.mkv`);
  const seconds = await photograph(cut, film, raw);
  const sound = film.music ? join(work, `${name}.wav`) : undefined;
  const speech = language === "en" && { text: await spoken[page]?.(), says: film.says };
  if (sound) record({ ...speech, seconds, file: sound });
  if (film.sent) encodeForMeeting(name, raw);
  else encode(name, film, raw, sound);
  console.log(`video/${name}`);
}
await close();
