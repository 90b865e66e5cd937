import type { Removed } from "../../../core/contract/account";
import { ZMAuth } from "../../access/auth";
import { send } from "../../common/events";
import { forgetWork } from "../../workspace/data/forget-work";

/** Deletes all that the signed-in person has made, at the backend and then on this device. The account stays. */
export async function resetOwnWork(): Promise<{ deleted: Removed }> {
  const reply = await ZMAuth.resetOwnPackage();
  await forgetWork();
  send("zm:work-deleted");
  return reply;
}
