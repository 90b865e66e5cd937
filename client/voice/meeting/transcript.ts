import type { MeetingMessage } from "./messages";

/** A text that arrives in pieces or as a whole. */
export interface TextStream {
  info?: { attributes?: Partial<Record<string, string>> };
  readAll?(): Promise<string>;
  [Symbol.asyncIterator]?(): AsyncIterator<string>;
}

interface Transcription {
  reader: TextStream;
  /** Who speaks. */
  participantInfo: string | { identity?: string };
  isOdalie: (identity: string) => boolean;
  append: (message: MeetingMessage) => void;
  onPersonFinished?: () => void;
  now?: () => number;
  /** Between two updates that are shown, besides the first and the last. */
  minGapMs?: number;
}

/** Shows one segment of what is said while it is being written down; resolves when it has all arrived. */
export async function zmvReadTranscript(transcription: Transcription) {
  const { reader, participantInfo, isOdalie, append, onPersonFinished, now = Date.now, minGapMs = 90 } = transcription;
  const attributes = reader.info?.attributes ?? {};
  const identity = typeof participantInfo === "string" ? participantInfo : (participantInfo?.identity ?? "");
  const name = identity || "speaker";
  const id = `${name}:${attributes["lk.segment_id"] || `${name}-${now()}`}`;
  const speaker = isOdalie(identity) ? "odalie" : "you";
  const isFinal = attributes["lk.transcription_final"] === "true";

  let text = "";
  let shownAt = Number.NEGATIVE_INFINITY;
  const show = (final: boolean) => {
    const shown = text.trim();
    if (!shown) return;
    shownAt = now();
    append({ id, speaker, text: shown, final, at: shownAt });
  };

  try {
    if (reader[Symbol.asyncIterator]) {
      for await (const chunk of reader as AsyncIterable<string>) {
        text += chunk;
        if (now() - shownAt >= minGapMs) show(false);
      }
    } else text = (await reader.readAll?.()) ?? "";
  } catch {
    // What has been read so far is what was said.
  }
  show(isFinal);
  text = text.trim();
  if (speaker === "you" && isFinal && text) onPersonFinished?.();
  return { id, speaker, text, final: isFinal };
}
