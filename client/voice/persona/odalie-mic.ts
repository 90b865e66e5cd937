import { prefersReducedMotion } from "../../common/media";
import type { MountOptions } from "./microphone";

function webgl(): boolean {
  try {
    const context = document.createElement("canvas").getContext("webgl2");
    // A page may hold only a few at a time.
    context?.getExtension("WEBGL_lose_context")?.loseContext();
    return context !== null;
  } catch {
    return false;
  }
}

const drawable = () => !prefersReducedMotion() && webgl();

/** Odalie as a microphone that turns slowly and moves with both voices. Whoever gets null shows a flat one. */
export const ZMOdalieMic = {
  drawable,
  webgl,
  async mount(host: Element | null, options: MountOptions = {}) {
    if (!host || !drawable()) return null;
    try {
      const { drawMicrophone } = await import("./microphone");
      return host.isConnected ? drawMicrophone(host, options) : null;
    } catch {
      return null; // the flat one does as well
    }
  },
};

declare global {
  interface Window {
    ZMOdalieMic?: typeof ZMOdalieMic;
  }
}
window.ZMOdalieMic ??= ZMOdalieMic;
