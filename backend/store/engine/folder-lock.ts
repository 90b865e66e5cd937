import { randomUUID } from "node:crypto";
import { readFileSync, rmSync, writeFileSync } from "node:fs";
import { type AddressInfo, connect, createServer } from "node:net";
import { join } from "node:path";
import { StartFault } from "../../start-fault";

const ANSWER_TIMEOUT_MS = 1_000;

/**
 * Two processes on one data folder would destroy it. The holder answers with its id on a local port that the lock file
 * names; a killed holder answers no more, so its file is stale whatever process has its number now.
 */
export async function lockFolder(folder: string): Promise<() => void> {
  const file = join(folder, "lock");
  const id = randomUUID();
  const server = createServer((socket) => socket.on("error", () => {}).end(id));
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  server.unref();
  const { port } = server.address() as AddressInfo;
  const claim = () => writeFileSync(file, `${port} ${id}`, { flag: "wx" });
  try {
    claim();
  } catch (failure) {
    if (!(failure instanceof Error && "code" in failure && failure.code === "EEXIST")) throw failure;
    const [holderPort, holderId] = readFileSync(file, "utf8").split(" ");
    if (holderId && (await answerOf(Number(holderPort))) === holderId) {
      server.close();
      throw new StartFault(
        `Another Zelmora is running on the data folder ${folder}. Stop it first, or choose another folder with DATA_DIR.`,
      );
    }
    rmSync(file, { force: true });
    claim();
  }
  return () => {
    server.close();
    rmSync(file, { force: true });
  };
}

function answerOf(port: number): Promise<string> {
  return new Promise((resolve) => {
    let answer = "";
    const socket = connect(port, "127.0.0.1");
    socket.setTimeout(ANSWER_TIMEOUT_MS, () => socket.destroy());
    socket.on("data", (part) => {
      answer += part;
    });
    socket.on("error", () => {});
    socket.on("close", () => resolve(answer));
  });
}
