import { spawn } from "node:child_process";
import { type Recognised, slantOf } from "./recognised-text";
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

/** Without it the vowels and tone marks above a Thai line are read as a line of their own. */
const TALL_LINES = ["-c", "textord_min_linesize=2.5"];
/** Beside the text it then prints a table, with a row for each block, line and word. */
const WITH_TABLE = ["-c", "tessedit_create_txt=1", "-c", "tessedit_create_tsv=1"];
const TABLE = { columns: 12, wordLevel: "5", line: [1, 5], box: [6, 10], confidence: 10, word: 11 } as const;

export async function recognise(picture: Uint8Array, languages: readonly string[]): Promise<Recognised> {
  const options = ["-l", languages.join("+"), ...WITH_TABLE, ...(languages.includes("tha") ? TALL_LINES : [])];
  const rows = (await run(["stdin", "stdout", ...options], picture)).split("\n").map((line) => line.split("\t"));
  const words = rows.filter((cells) => cells[0] === TABLE.wordLevel && cells[TABLE.word]?.trim());
  return {
    text: rows.flatMap((cells) => (cells.length === TABLE.columns ? [] : cells.join(" "))).join("\n"),
    confidences: words.map((cells) => Number(cells[TABLE.confidence])),
    slant: slantOf(
      words.map((cells) => {
        const [left = 0, top = 0, width = 0, height = 0] = cells.slice(...TABLE.box).map(Number);
        return { line: cells.slice(...TABLE.line).join(), x: left + width / 2, y: top + height / 2 };
      }),
    ),
  };
}
