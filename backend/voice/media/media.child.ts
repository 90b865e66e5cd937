// The process that carries the calls' sound, so that its clock never waits for a request and its faults end calls only.
import { FRAME_MS, type Order, type Report } from "./messages";
import { openPeer, type Peer } from "./peer";
import { voiceDetection } from "./voice-detection";

const peers = new Map<string, Peer>();
const detection = voiceDetection();

const report = (what: Report) => process.send?.(what);

async function open({ call, sdp, wantsSound }: Extract<Order, { type: "open" }>): Promise<void> {
  const newDetector = await detection;
  const peer = await openPeer(sdp, newDetector, {
    wantsSound,
    opened: () => report({ type: "opened", call }),
    message: (text) => report({ type: "message", call, text }),
    voice: () => report({ type: "voice", call }),
    heard: (sound) => report({ type: "heard", call, sound }),
    playing: (id) => report({ type: "playing", call, id }),
    quiet: () => report({ type: "quiet", call }),
    closed: () => {
      peers.delete(call);
      report({ type: "closed", call });
    },
    // The library throws at some offers.
  }).catch(() => null);
  if (!peer) return void report({ type: "refused", call });
  peers.set(call, peer);
  report({ type: "answered", call, sdp: peer.answer });
}

process.on("message", (order: Order) => {
  if (order.type === "open") return void open(order);
  const peer = peers.get(order.call);
  switch (order.type) {
    case "send":
      return peer?.send(order.text);
    case "play":
      return peer?.play(order.id, order.sound);
    case "hush":
      return peer?.hush();
    case "appear":
      return peer?.appear();
    case "listen":
      return peer?.listen(order.listening);
    case "close":
      return peer?.close();
  }
});

// Not an ordinary end: the library's own cleaning up can crash.
process.on("disconnect", () => process.exit());
// The server may have ended while this was loading.
if (!process.connected) process.exit();

/** After a pause of the whole machine she goes on where she was, without hurrying through what was missed. */
const MOST_LATE_FRAMES = 5;

const start = performance.now();
let sent = 0;
setInterval(() => {
  const due = Math.floor((performance.now() - start) / FRAME_MS);
  sent = Math.max(sent, due - MOST_LATE_FRAMES);
  for (; sent < due; sent++) for (const peer of peers.values()) peer.tick(sent);
}, FRAME_MS / 2);
