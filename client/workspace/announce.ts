import { useEffect, useState } from "react";
import type { Workspace } from "../../core/contract/workspace";
import { listen, send } from "../common/events";

/** Tells the rest of the page which workspace the screen holds. */
export function ceAnnounceWorkspace(ws: Workspace | null | undefined): void {
  send("zm:workspace", ws ?? null);
}

/** The workspace announced last: undefined until one is, null when the evidence has none. */
export function useAnnouncedWorkspace(): Workspace | null | undefined {
  const [ws, setWs] = useState<Workspace | null>();
  useEffect(() => listen("zm:workspace", (announced) => setWs(announced ?? null)), []);
  return ws;
}
