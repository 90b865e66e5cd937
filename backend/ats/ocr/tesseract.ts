import { spawn } from "node:child_process";
import { notJustNow } from "./refusals";

/** Runs the program on a picture and gives what it prints; its messages may quote the text and are dropped. */
function run(options: readonly string[], picture?: Uint8Array): Promise<string> {
  return new Promise((resolve, reject) => {
    const program = spawn("tesseract", options, {
      stdio: ["pipe", "pipe", "ignore"],
      // Its own threads wait for one another: one alone is faster, most of all on a busy machine.
      env: { ...process.env, OMP_THREAD_LIMIT: "1" },
    });
    const printed: Buffer[] = [];
    program.stdout.on("data", (part: Buffer) => printed.push(part));
    // The program may end before it has read everything; how it ended is told below.
    program.stdin.on("error", () => {});
    program.stdin.end(picture);
    program.on("error", reject);
    program.on("close", (code) => {
      if (code === 0) resolve(Buffer.concat(printed).toString());
      else reject(notJustNow());
    });
  });
}

/** The languages it can read; none when it is not installed. */
export async function installedLanguages(): Promise<string[]> {
  try {
    const [, ...languages] = (await run(["--list-langs"])).split("\n");
    return languages.filter(Boolean);
  } catch {
    return [];
  }
}

export async function scriptOf(picture: Uint8Array): Promise<string> {
  try {
    return /^Script: (.+)$/m.exec(await run(["stdin", "stdout", "--psm", "0"], picture))?.[1] ?? "";
  } catch {
    // Too few letters to tell.
    return "";
  }
}

export function recognise(picture: Uint8Array, languages: readonly string[]): Promise<string> {
  return run(["stdin", "stdout", "-l", languages.join("+")], picture);
}
