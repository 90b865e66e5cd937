import { spawn } from "node:child_process";
import { once } from "node:events";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, expect, test } from "vitest";

const folder = mkdtempSync(join(tmpdir(), "zelmora-"));
afterAll(() => rmSync(folder, { recursive: true }));
const work = `
  import { endWithNpm } from ${JSON.stringify(new URL("end-with-npm.mjs", import.meta.url))};
  endWithNpm();
  process.on("SIGTERM", () => { console.log("closed"); process.exit(); });
  setTimeout(() => process.exit(1), 20_000);
  setTimeout(() => console.log("still open"), 600);`;
writeFileSync(join(folder, "work.mjs"), work);
writeFileSync(join(folder, "package.json"), JSON.stringify({ scripts: { start: "node work.mjs" } }));

test.each(/** @type {const} */ (["SIGTERM", "SIGHUP", "SIGKILL"]))(
  "what npm runs closes after %s to npm",
  async (signal) => {
    const npm = spawn("npm", ["start", "--silent"], { cwd: folder, stdio: ["ignore", "pipe", "inherit"] });
    expect(String(await once(npm.stdout, "data"))).toBe("still open\n");
    npm.kill(signal);
    expect(String(await once(npm.stdout, "data"))).toBe("closed\n");
  },
);
