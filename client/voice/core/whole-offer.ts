const GATHERING_MS = 10_000;

export const TOO_LONG = "The connection took too long to set up. Try again.";

/** What the other side needs to answer. It goes out whole, so it waits for all addresses of this device. */
export async function wholeOffer(connection: RTCPeerConnection): Promise<string> {
  await connection.setLocalDescription(await connection.createOffer());
  await gathered(connection);
  const sdp = connection.localDescription?.sdp;
  if (!sdp) throw new Error("The microphone could not be offered. Try again.");
  return sdp;
}

function gathered(connection: RTCPeerConnection): Promise<void> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(TOO_LONG)), GATHERING_MS);
    const test = () => {
      if (connection.iceGatheringState !== "complete") return;
      clearTimeout(timer);
      resolve();
    };
    connection.addEventListener("icegatheringstatechange", test);
    test();
  });
}
