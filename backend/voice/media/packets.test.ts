/*
 * Checks the parts that read and write raw media data: packets, sequence numbers, offers and the
 * two films. Packets from `packetWriter` are read back by `readPacket`, and offers are put
 * together from single lines by `sdp`.
 */
import { expect, test } from "vitest";
import { films, type Picture } from "./film";
import { readOffer } from "./offer";
import { PICTURE_MS } from "./pictures";
import { isNewer, packetWriter, readPacket } from "./rtp";

const OPUS = 111;
const SOUND = Buffer.from([1, 2, 3]);

test("a packet's sound comes out of whatever is around it, and nothing out of other packets", () => {
  const packet = packetWriter(OPUS, 7)(SOUND, 960, true);
  expect(readPacket(packet, OPUS)?.payload).toEqual(SOUND);
  expect(readPacket(packet, 96)).toBeNull();

  const [header, body] = [Buffer.from(packet.subarray(0, 12)), packet.subarray(12)];
  const source = Buffer.alloc(4);
  const extension = Buffer.from([0xbe, 0xde, 0, 1, 9, 9, 9, 9]);
  // Version 2, then the flags for padding and for an extension, and a count of one contributing
  // source.
  header[0] = 0x80 | 0x20 | 0x10 | 1;
  // 12 + 4 + 8 + 3 + 2 = 29 bytes, of which only the 3 of the sound may come out. The last byte
  // counts the padding, itself included.
  const full = Buffer.concat([header, source, extension, body, Buffer.from([0, 2])]);
  expect(readPacket(full, OPUS)?.payload).toEqual(SOUND);

  // Cut anywhere from 0 to 28 bytes, it has to give null or a shorter payload, and must not throw.
  for (let length = 0; length < full.length; length++) {
    const cut = readPacket(full.subarray(0, length), OPUS);
    expect(cut === null || cut.payload.length < full.length).toBe(true);
  }
  header[0] = 0x80 | 0x20;
  expect(readPacket(Buffer.concat([header, Buffer.from([255])]), OPUS), "more padding than packet").toBeNull();
});

test("sequence numbers start again", () => {
  // They have 16 bits, so 0 follows 65,535, while 65,535 after 0 is a latecomer. A repeated number
  // is not newer.
  expect([isNewer(0, 65_535), isNewer(5, 5), isNewer(4, 5), isNewer(65_535, 0)]).toEqual([true, false, false, false]);
});

const sdp = (...lines: string[]) => lines.join("\r\n");
const AUDIO = ["m=audio 9 UDP/TLS/RTP/SAVPF 111", "a=mid:0", "a=rtpmap:111 opus/48000/2"];

test("an offer keeps its sound and loses the addresses at which we could be aimed", () => {
  const offer = readOffer(
    sdp("v=0", ...AUDIO, "a=candidate:1 1 udp 2113937151 203.0.113.9 53 typ host", "a=sendrecv", ""),
  );
  expect(offer).toMatchObject({ audio: { mid: "0", payloadType: OPUS }, video: null });
  expect(offer?.sdp).toBe(sdp("v=0", ...AUDIO, "a=sendrecv", ""));
  expect(readOffer("nonsense")).toBeNull();
  // Either section alone would do; it is their number that rules the offer out.
  expect(readOffer(sdp(...AUDIO, ...AUDIO)), "two microphones").toBeNull();
  expect(readOffer(sdp("m=audio 9 UDP/TLS/RTP/SAVPF 0", "a=mid:0")), "no Opus").toBeNull();
});

test.each([
  [
    "with a codec of ours among others",
    ["a=rtpmap:98 VP9/90000", "a=rtpmap:96 VP8/90000"],
    { mid: "1", payloadType: 96 },
  ],
  ["without one", ["a=rtpmap:98 VP9/90000"], null],
])("an offer of pictures %s", (_, codecs, video) => {
  // VP8 is second in the list, so its number has to come from the `rtpmap` line and not from the
  // order.
  const offer = sdp(...AUDIO, "m=video 9 UDP/TLS/RTP/SAVPF 98 96", "a=mid:1", ...codecs, "");
  expect(readOffer(offer)).toMatchObject({ audio: { mid: "0", payloadType: OPUS }, video });
});

test("one film of Odalie can take over from the other within half a second", () => {
  const wholeOnes = (film: readonly Picture[]) => film.flatMap(({ isWhole }, at) => (isWhole ? [at] : []));
  const whole = wholeOnes(films.listening);
  expect(wholeOnes(films.speaking)).toEqual(whole);
  expect(films.speaking).toHaveLength(films.listening.length);
  // The film's length is added to measure the stretch after the last whole picture too: whole ones
  // at 0 and 10 in a film of 20 give 0, 10 and 10.
  const gaps = [...whole, films.listening.length].map((at, number) => at - (whole[number - 1] ?? 0));
  expect(Math.max(...gaps) * PICTURE_MS).toBeLessThanOrEqual(500);
});
