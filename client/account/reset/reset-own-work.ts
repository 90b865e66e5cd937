import type { Removed } from "../../../core/contract/account";
import { ZMAuth } from "../../access/auth";
import { send } from "../../common/events";
import { deleteWork } from "../../workspace/data/delete-work";

/** Deletes all that the signed-in person has made, at the backend and then on this device. The account stays. */
export async function resetOwnWork(): Promise<{ deleted: Removed }> {
  const reply = await deleteWork(ZMAuth.resetOwnPackage);
  send("zm:work-deleted");
  return reply;
}
