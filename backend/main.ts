import type { AddressInfo } from "node:net";
import { type ServerType, serve } from "@hono/node-server";
import { createApp } from "./app";
import { keepSampleFeed } from "./samples/feed";
import { startServices } from "./services";
import { readSettings, type Settings } from "./settings";
import { StartFault } from "./start-fault";
import { openEmbedded } from "./store/embedded";
import { openServer } from "./store/server";

const STOP_TIMEOUT_MS = 5_000;

async function main(): Promise<void> {
  const settings = readSettings(process.env);
  const database = settings.databaseUrl
    ? await openServer(settings.databaseUrl)
    : await openEmbedded(settings.dataFolder);
  const services = await startServices(settings, database);
  await keepSampleFeed(services);
  const server = await listen(createApp(services, console.log), settings);
  const { port } = server.address() as AddressInfo;
  console.log(`Zelmora is ready: http://localhost:${port}/zelmora/`);

  const stop = () => {
    // Answer what has begun, take nothing new, and do not wait for a browser that keeps its connection.
    setTimeout(() => process.exit(1), STOP_TIMEOUT_MS).unref();
    server.close(() => void database.close().then(() => process.exit(0)));
    if ("closeIdleConnections" in server) server.closeIdleConnections();
  };
  process.once("SIGTERM", stop);
  process.once("SIGINT", stop);
}

function listen(app: ReturnType<typeof createApp>, { port, host }: Settings): Promise<ServerType> {
  return new Promise((ready, fail) => {
    const server = serve({ fetch: app.fetch, port, hostname: host }, () => ready(server));
    server.once("error", (failure: NodeJS.ErrnoException) =>
      fail(
        new StartFault(
          failure.code === "EADDRINUSE"
            ? `Port ${port} is taken by another program. Stop it, or choose another port with PORT.`
            : `The address ${host}:${port} cannot be used (${failure.message}).`,
        ),
      ),
    );
  });
}

main().catch((failure: unknown) => {
  console.error(failure instanceof StartFault ? failure.message : failure);
  process.exit(1);
});
