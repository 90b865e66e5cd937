import { spawn } from "node:child_process";
import { writeFileSync } from "node:fs";
import { Refusal } from "../../http/refusal";
import { childTask } from "../child-task";

const MEGABYTE = 1_048_576;
const program = (code: string) => spawn(process.execPath, ["-e", `${code}; setInterval(() => {}, 1_000)`]);

function spin(): never {
  for (;;);
}

/** Does what a library may do with a stranger's file. */
export default childTask(async (order: { does: string; pidFile?: string }): Promise<Uint8Array> => {
  if (order.does === "refuses") throw new Refusal(422, "Not this one.", { code: "no" });
  if (order.does === "fails") throw new TypeError("a slip");
  if (order.does === "answers") return Uint8Array.of(1, 2, 3);
  // Enough to pass the tests' limit, and no danger to the machine should the limit fail.
  if (order.does === "fills buffers") Reflect.set(globalThis, "held", Buffer.alloc(600 * MEGABYTE, 1));
  if (order.does === "starts a greedy program") program(`globalThis.held = Buffer.alloc(${600 * MEGABYTE}, 1)`);
  if (order.pidFile) writeFileSync(order.pidFile, `${process.pid} ${program("").pid}`);
  return spin();
});
