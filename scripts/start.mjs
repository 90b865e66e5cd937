// `npm start`: on a fresh clone installs, builds and serves; later it only serves.
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { ensureBuild, ensurePackages, root } from "./product.mjs";

await ensurePackages();
await ensureBuild();
await import(pathToFileURL(join(root, "dist", "server", "main.js")).href);
