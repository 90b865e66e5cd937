import { parseAddress } from "../../common/links";
import { settings } from "../../common/settings";
import { beforeProcessing, hasConsent, processingAction } from "./consent";

/** The meeting service is asked under a path of the page, which in the installed app is not the web's. */
function onTheWeb(input: RequestInfo | URL): RequestInfo | URL {
  if (input instanceof Request) return input;
  const address = parseAddress(String(input), location.href);
  const isMeeting = address?.origin === location.origin && address.pathname.startsWith("/zm-meet/");
  return isMeeting ? settings.webOrigin + address.pathname + address.search : input;
}

/** Every request of the page passes here, so none sends a person's content before they agreed. */
export function wrapFetch(native: boolean): void {
  const realFetch = window.fetch.bind(window);
  window.fetch = async (input, options) => {
    const target = native ? onTheWeb(input) : input;
    const action = hasConsent() ? undefined : await processingAction(target, options);
    if (action) await beforeProcessing(action);
    return realFetch(target, options);
  };
}

/** Microphone and camera open after a press of the person and after the consent. */
export function wrapCapture(): void {
  const devices = navigator.mediaDevices;
  if (!devices?.getUserMedia) return;
  const realCapture = devices.getUserMedia.bind(devices);
  devices.getUserMedia = async (constraints) => {
    if (navigator.userActivation?.hasBeenActive === false) {
      throw new DOMException("Start voice or camera from a button first.", "NotAllowedError");
    }
    await beforeProcessing("voice");
    return realCapture(constraints);
  };
}
