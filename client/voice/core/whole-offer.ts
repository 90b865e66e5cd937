/** It often comes back by itself; where it does not, the browser gives up after a quarter of a minute. */
export const INTERRUPTED = "The connection to Odalie is interrupted. Wait a moment.";

const GATHERING_MS = 10_000;

export const TOO_LONG = "The connection took too long to set up. Try again.";

/** What the other side needs to answer. It goes out whole, so it waits for all addresses of this device. */
export async function wholeOffer(connection: RTCPeerConnection): Promise<string> {
  const { sdp, isWhole } = await offerWithin(GATHERING_MS, connection);
  if (!isWhole) throw new Error(TOO_LONG);
  return sdp;
}

/** The offer with all addresses of this device, or with those that it has found by then. */
export async function offerWithin(ms: number, connection: RTCPeerConnection) {
  await connection.setLocalDescription(await connection.createOffer());
  const isWhole = await gathered(connection, ms);
  const sdp = connection.localDescription?.sdp;
  if (!sdp) throw new Error("The microphone could not be offered. Try again.");
  return { sdp, isWhole };
}

function gathered(connection: RTCPeerConnection, ms: number): Promise<boolean> {
  return new Promise((resolve) => {
    const timer = setTimeout(resolve, ms, false);
    const test = () => {
      if (connection.iceGatheringState !== "complete") return;
      clearTimeout(timer);
      resolve(true);
    };
    connection.addEventListener("icegatheringstatechange", test);
    test();
  });
}
