// `npm start`: on a fresh clone installs, builds and serves; later it only serves.
import { join } from "node:path";
import { pathToFileURL } from "node:url";
import { endWithNpm } from "./end-with-npm.mjs";
import { ensureBuild, ensurePackages, giveUp, root } from "./product.mjs";

endWithNpm();
await ensurePackages();
await ensureBuild().catch(({ message }) => giveUp(message));
await import(pathToFileURL(join(root, "dist", "server", "main.js")).href);
