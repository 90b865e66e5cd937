import { useEffect, useEffectEvent, useState } from "react";
import { published, useFetched } from "../../common/surface";

/**
 * Borrows the media viewer's large working surface. It is given back by `leave`, when the person closes it (`onClosed`)
 * and when the borrower goes away. Without the media viewer there is no mount, and the work opens in the page.
 */
export function useMediaWorkspace(isWanted: boolean, onClosed: () => void) {
  const media = useFetched("ZMMedia", isWanted);
  const [mount, setMount] = useState<HTMLElement | null>(null);
  const closed = useEffectEvent(() => {
    setMount(null);
    onClosed();
  });

  useEffect(() => {
    if (!mount) return;
    const heard = () => closed();
    document.addEventListener("zm-media-close", heard);
    return () => {
      document.removeEventListener("zm-media-close", heard);
      published("ZMMedia")?.close();
    };
  }, [mount]);

  return {
    mount,
    enter: (title: string) => setMount(media?.openWorkspace({ title }) ?? null),
    leave: () => setMount(null),
  };
}
