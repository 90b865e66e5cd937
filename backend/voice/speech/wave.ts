// Sound as a WAV file, the form that every speech program takes and gives.
import { SAMPLE_RATE, type Sound } from "../media/messages";

/**
 * The RIFF start takes 12 bytes, the format chunk 8 + 16 and the head of the data chunk 8.
 */
const HEADER_BYTES = 44;

export function writeWave(sound: Sound): Buffer {
  // A view of the same memory, not a copy. The offset matters when the sound is itself a part of a
  // larger array.
  const bytes = Buffer.from(sound.buffer, sound.byteOffset, sound.byteLength);
  const header = Buffer.alloc(HEADER_BYTES);
  header.write("RIFF", 0, "latin1");
  // The size leaves out the first 8 bytes: 160 samples are 320 bytes, so 356 is written.
  header.writeUInt32LE(HEADER_BYTES - 8 + bytes.length, 4);
  header.write("WAVEfmt ", 8, "latin1");
  header.writeUInt32LE(16, 16);
  header.writeUInt16LE(1, 20);
  header.writeUInt16LE(1, 22);
  header.writeUInt32LE(SAMPLE_RATE, 24);
  header.writeUInt32LE(SAMPLE_RATE * 2, 28);
  header.writeUInt16LE(2, 32);
  header.writeUInt16LE(16, 34);
  header.write("data", 36, "latin1");
  header.writeUInt32LE(bytes.length, 40);
  return Buffer.concat([header, bytes]);
}

/** The first channel of a 16-bit file, at our rate. Whoever streams it writes no true length, so the end is the file's. */
export function readWave(file: Buffer): Sound {
  if (file.toString("latin1", 0, 4) !== "RIFF") throw new Error("This is no WAV file.");
  let rate = SAMPLE_RATE;
  let channels = 1;
  // Walks from chunk to chunk, passing over unknown ones. The format has to come before the data;
  // otherwise one channel at our rate is assumed.
  for (let at = 12; at + 8 <= file.length; ) {
    const name = file.toString("latin1", at, at + 4);
    const length = file.readUInt32LE(at + 4);
    at += 8;
    if (name === "fmt ") {
      if (file.readUInt16LE(at + 14) !== 16) throw new Error("This WAV file is not of 16 bits.");
      channels = file.readUInt16LE(at + 2);
      rate = file.readUInt32LE(at + 4);
    }
    // `subarray` stops at the end of the file, so a length that is far too large just takes what
    // is there.
    if (name === "data") return resampled(file.subarray(at, at + length), channels, rate);
    // Chunks start at even offsets, so an odd length is followed by one byte of padding.
    at += length + (length % 2);
  }
  throw new Error("This WAV file has no sound.");
}

function resampled(bytes: Buffer, channels: number, rate: number): Sound {
  const frame = channels * 2;
  const frames = Math.floor(bytes.length / frame);
  // Reads the first channel only. Past the end the last frame repeats, so the final sample has a
  // neighbour to blend with.
  const sample = (at: number) => bytes.readInt16LE(Math.min(at, frames - 1) * frame);
  // Blends neighbouring frames in a straight line: 0 and 100 at half our rate become 0, 50, 100,
  // 100. Without frames the length is 0 and nothing is read.
  return Int16Array.from({ length: Math.floor((frames * SAMPLE_RATE) / rate) }, (_, index) => {
    const at = (index * rate) / SAMPLE_RATE;
    const before = Math.floor(at);
    return sample(before) + (sample(before + 1) - sample(before)) * (at - before);
  });
}
