import type { AppEvents, PhonePlugins } from "../phone/phone-shell";

/** Stands in for the native shell in tests: it answers every call and remembers what reached the phone. */
export function createPhoneDouble(platform: "android" | "ios" = "android") {
  const events = new EventTarget();
  const secrets = new Map<string, string>();
  const phone = {
    secrets,
    /** Addresses opened in the in-app browser. */
    opened: [] as string[],
    /** Files in the cache folder: path and Base64 content. */
    written: [] as { path: string; data: string }[],
    shared: [] as { title: string; files: string[] }[],
    minimized: 0,
    launchUrl: "",
    emit<Name extends keyof AppEvents>(name: Name, detail: AppEvents[Name]): void {
      events.dispatchEvent(new CustomEvent(name, { detail }));
    },
  };
  const Plugins: PhonePlugins = {
    App: {
      addListener: (name, listener) =>
        events.addEventListener(name, (event) => event instanceof CustomEvent && listener(event.detail)),
      getLaunchUrl: async () => (phone.launchUrl ? { url: phone.launchUrl } : undefined),
      minimizeApp: async () => void phone.minimized++,
    },
    Browser: { open: async ({ url }) => void phone.opened.push(url), close: async () => {} },
    Filesystem: {
      writeFile: async ({ path, data }) => {
        phone.written.push({ path, data });
        return { uri: `file:///cache/${path}` };
      },
      rmdir: async () => {
        throw new Error("Folder does not exist.");
      },
    },
    Share: { share: async (sheet) => phone.shared.push(sheet) },
    ZelmoraSession: {
      get: async ({ key }) => ({ value: secrets.get(key) }),
      set: async ({ key, value }) => void secrets.set(key, value),
    },
  };
  return Object.assign(phone, {
    runtime: { isNativePlatform: () => true, getPlatform: () => platform, Plugins },
  });
}
