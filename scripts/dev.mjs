// `npm run dev`: the same product with live reload. Pages come from Vite, everything else from the backend, which
// starts again whenever its code changes.
import { spawn } from "node:child_process";
import { once } from "node:events";
import { watch } from "node:fs";
import { join } from "node:path";
import { backendBuild } from "./backend-build.mjs";
import { ensurePackages, giveUp, root } from "./product.mjs";

// Static imports are resolved before any line runs, so Vite and the modules below are imported
// only after this step.
await ensurePackages();
const { build, createServer } = await import("vite");
const { writeGeneratedModules } = await import("./generated-modules.mjs");
const { writePageModules } = await import("./page-script.mjs");

await writeGeneratedModules();
for (const folder of ["css", "page-script"]) {
  watch(join(root, "core", "pages", folder), () => writePageModules().catch(console.error));
}

const port = Number(process.env.PORT ?? 4173);
const backendPort = port + 1;
// Both variables are set before createServer loads vite.config.ts in this process. By default the
// pages get port 4173 and the backend 4174.
process.env.PORT = String(port);
process.env.BACKEND_ORIGIN = `http://localhost:${backendPort}`;

const pages = await createServer({ configFile: join(root, "vite.config.ts") });
await pages.listen().catch(({ message }) => giveUp(`${message}. Choose another port with PORT.`));
console.log(`Zelmora with live reload: http://localhost:${port}/zelmora/ (the kit: /zelmora/kit.html)`);

/** @type {import("node:child_process").ChildProcess | undefined} */
let backend;
/**
 * The tail of a chain: two builds in quick succession stop and start the backend one after the
 * other, so no two backends want the same port.
 */
let restarting = Promise.resolve();

function startBackend() {
  const env = { ...process.env, PORT: String(backendPort), PAGE_ORIGIN: `http://localhost:${port}` };
  backend = spawn(process.execPath, [join(root, "dist", "dev-server", "main.js")], { env, stdio: "inherit" });
}

async function stopBackend() {
  // A backend that has already ended sends no further "exit", and waiting for one would block
  // every later restart.
  if (!backend || backend.exitCode !== null || backend.signalCode !== null) return;
  // Listening begins before the signal is sent, so the exit cannot be missed.
  const ended = once(backend, "exit");
  backend.kill("SIGTERM");
  await ended;
}

const watcher = await build(backendBuild({ outDir: "dist/dev-server", watch: {} }));
if (!("on" in watcher)) throw new Error("The backend was built once instead of being watched.");
watcher.on("event", (event) => {
  // The first build goes the same way: stopBackend returns at once as there is no backend yet.
  if (event.code === "BUNDLE_END") restarting = restarting.then(stopBackend).then(startBackend);
});

for (const signal of ["SIGINT", "SIGTERM"]) {
  process.on(signal, async () => {
    await Promise.all([pages.close(), watcher.close(), stopBackend()]);
    process.exit(0);
  });
}
