import { prefersReducedMotion } from "../../common/media";

/** How loud both speak now, from 0 to 1. Read on every frame, so it renders nothing by itself. */
export const zmvLevels = { current: { agent: 0, person: 0 } };

/** Speech stays far below full scale. */
const GAIN = 2.6;
const SILENCE = 128;

export interface Meter {
  level(): number;
  close(): void;
}

/** Measures how loud a stream is; nothing where the browser cannot. */
export function zmvMeter(stream: MediaStream | null): Meter | null {
  if (!stream || typeof AudioContext === "undefined") return null;
  try {
    const context = new AudioContext();
    const analyser = context.createAnalyser();
    analyser.fftSize = 256;
    context.createMediaStreamSource(stream).connect(analyser);
    const samples = new Uint8Array(analyser.frequencyBinCount);
    return {
      level() {
        analyser.getByteTimeDomainData(samples);
        const loudest = samples.reduce((most, sample) => Math.max(most, Math.abs(sample - SILENCE)), 0);
        return Math.min(1, (loudest / SILENCE) * GAIN);
      },
      close() {
        context.close().catch(() => {}); // closed already
      },
    };
  } catch {
    return null; // a call works without its bars
  }
}

function show(agent: number, person: number, written: (level: number) => string): void {
  zmvLevels.current = { agent, person };
  document.documentElement.style.setProperty("--zmv-agent", written(agent));
  document.documentElement.style.setProperty("--zmv-person", written(person));
}

/** Shows both levels on every frame until stopped; somebody who asked for less motion sees none move. */
export function followLevels(measure: () => { agent: number; person: number }): () => void {
  let frame = 0;
  const next = () => {
    const { agent, person } = measure();
    show(agent, person, (level) => level.toFixed(2));
    frame = requestAnimationFrame(next);
  };
  if (!prefersReducedMotion()) next();
  return () => {
    cancelAnimationFrame(frame);
    show(0, 0, String);
  };
}
