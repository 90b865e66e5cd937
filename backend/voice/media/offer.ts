/** What we take from a browser's offer, and the offer as we pass it on. */
interface Offer {
  sdp: string;
  mid: string;
  payloadType: number;
}

const OPUS = /^a=rtpmap:(\d{2,3}) opus\/48000/im;

/**
 * Null when there is no Opus in it. The candidates are left out: the browser finds us by ours, and nobody can aim our
 * packets at somebody else.
 */
export function readOffer(sdp: string): Offer | null {
  const audio = sdp.split(/^(?=m=)/m).filter((part) => part.startsWith("m=audio"));
  const mid = /^a=mid:([\w-]{1,32})\s*$/m.exec(audio[0] ?? "")?.[1];
  const payloadType = Number(OPUS.exec(audio[0] ?? "")?.[1]);
  if (audio.length !== 1 || !mid || !(payloadType >= 35 && payloadType <= 127)) return null;
  return { sdp: sdp.replace(/^a=(?:candidate:|end-of-candidates|ice-lite).*\r?\n?/gm, ""), mid, payloadType };
}
