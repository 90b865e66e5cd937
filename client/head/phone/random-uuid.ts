import { hex, randomBytes } from "../../common/random";

/** Older web views, and pages opened over plain "http:" in a local network, have no `crypto.randomUUID`. */
export function installRandomUuid(): void {
  if (typeof crypto.randomUUID === "function") return;
  const randomUUID = () => {
    const bytes = randomBytes(16);
    bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40; // version 4
    bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80; // RFC 4122
    return hex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, "$1-$2-$3-$4-$5");
  };
  Object.defineProperty(crypto, "randomUUID", { value: randomUUID, writable: true, configurable: true });
}
