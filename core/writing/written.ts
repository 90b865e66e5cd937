import type { Deliverable, DeliverableKind } from "../contract/deliverable";

/** A document as the writer hands it over: all of it but what the store adds. */
export type Written<Kind extends DeliverableKind = DeliverableKind> = {
  [Each in Kind]: Omit<Deliverable<Each>, "id" | "created_at" | "revision" | "reused">;
}[Kind];
