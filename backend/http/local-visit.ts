import { getConnInfo } from "@hono/node-server/conninfo";
import type { Context } from "hono";
import type { Settings } from "../settings";

const LOOPBACK_HOSTS = ["localhost", "127.0.0.1", "[::1]"];
const LOOPBACK_ADDRESS = /^(?:::ffff:)?127\.|^::1$/;
const WITH_PORT = /^(?:([\d.]+)|\[(.+)\]):\d+$/;
const PROXY_HEADER = /^(?:forwarded|via|x-real-ip|x-forwarded-.*)$/;

/** The visitor's network address; "" for a request that came through no socket, as in tests. */
export function addressOf(c: Context, { trustProxy }: Settings): string {
  const forwarded = trustProxy ? c.req.header("x-forwarded-for")?.split(",").at(-1)?.trim() : undefined;
  // Some proxies add the visitor's port, which is another with every connection.
  return forwarded?.replace(WITH_PORT, "$1$2") ?? socketAddress(c);
}

function socketAddress(c: Context): string {
  // Without a server there is no connection to ask.
  return c.env?.incoming ? (getConnInfo(c).remote.address ?? "") : "";
}

/**
 * True only for somebody at this machine, on an installation that is meant for this machine. The tools behind it show
 * mail and sign in as anybody, so a proxy in front, another site's page or a public address must not reach them.
 */
export function isLocalVisit(c: Context, { pageOrigin, trustProxy }: Settings): boolean {
  const hosts = [new URL(pageOrigin).hostname, new URL(c.req.url).hostname];
  const address = socketAddress(c);
  return (
    hosts.every((host) => LOOPBACK_HOSTS.includes(host)) &&
    (address === "" || LOOPBACK_ADDRESS.test(address)) &&
    !trustProxy &&
    !showsProxy(c)
  );
}

/** The address at which a local visitor has the page open, behind the development server too; null for others. */
export function localOriginOf(c: Context, settings: Settings): string | null {
  return isLocalVisit(c, settings) ? (c.req.header("origin") ?? new URL(c.req.url).origin) : null;
}

/**
 * A proxy on this machine makes every stranger look local. One that adds no header still speaks as no browser does:
 * HTTP/1.0, or of a connection that is not to be kept.
 */
function showsProxy(c: Context): boolean {
  const isKept = (c.req.header("connection") ?? "keep-alive").toLowerCase() === "keep-alive";
  return (
    !isKept ||
    c.env?.incoming?.httpVersion === "1.0" ||
    Object.keys(c.req.header()).some((name) => PROXY_HEADER.test(name))
  );
}
