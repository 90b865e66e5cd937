/** One of the offer's tracks, as our answer has to name it. */
export interface OfferedTrack {
  mid: string;
  payloadType: number;
}

/** What we take from a browser's offer, and the offer as we pass it on. */
interface Offer {
  sdp: string;
  audio: OfferedTrack;
  /** Null for a browser or a page that talks without pictures. */
  video: OfferedTrack | null;
}

const OPUS = /^a=rtpmap:(\d{2,3}) opus\/48000/im;
const VP8 = /^a=rtpmap:(\d{2,3}) VP8\/90000/im;

/**
 * Null when there is no Opus in it. The candidates are left out: the browser finds us by ours, and nobody can aim our
 * packets at somebody else.
 */
export function readOffer(sdp: string): Offer | null {
  const parts = sdp.split(/^(?=m=)/m);
  const audio = parts.filter((part) => part.startsWith("m=audio"));
  const video = parts.filter((part) => part.startsWith("m=video"));
  const voice = trackIn(audio[0], OPUS);
  if (!voice || audio.length !== 1 || video.length > 1) return null;
  return {
    sdp: sdp.replace(/^a=(?:candidate:|end-of-candidates|ice-lite).*\r?\n?/gm, ""),
    audio: voice,
    video: trackIn(video[0], VP8),
  };
}

function trackIn(part = "", codec: RegExp): OfferedTrack | null {
  const mid = /^a=mid:([\w-]{1,32})\s*$/m.exec(part)?.[1];
  const payloadType = Number(codec.exec(part)?.[1]);
  return mid && payloadType >= 35 && payloadType <= 127 ? { mid, payloadType } : null;
}
