import { useEffect, useState } from "react";

/** Whether there is one to speak into. Its owner need not have allowed it yet. */
export function useMicrophone(): boolean {
  const [isThere, setIsThere] = useState(false);
  useEffect(() => {
    navigator.mediaDevices?.enumerateDevices().then(
      (devices) => setIsThere(devices.some(({ kind }) => kind === "audioinput")),
      () => {},
    );
  }, []);
  return isThere;
}
