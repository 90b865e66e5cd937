export interface AppEvents {
  /** A deep link was opened while the app runs. */
  appUrlOpen: { url: string };
  appStateChange: { isActive: boolean };
  backButton: { canGoBack: boolean };
}

interface CacheFolder {
  path: string;
  directory: "CACHE";
  recursive: true;
}

/** The native plugins of the installed app, with the calls that are used here. */
export interface PhonePlugins {
  App: {
    addListener<Name extends keyof AppEvents>(name: Name, listener: (event: AppEvents[Name]) => void): unknown;
    getLaunchUrl(): Promise<{ url: string } | undefined>;
    minimizeApp(): Promise<void>;
  };
  Browser: { open(page: { url: string }): Promise<void>; close(): Promise<void> };
  Filesystem: {
    /** `data` is Base64. */
    writeFile(file: CacheFolder & { data: string }): Promise<{ uri: string }>;
    rmdir(folder: CacheFolder): Promise<void>;
  };
  Share: { share(sheet: { title: string; files: string[] }): Promise<unknown> };
  /** The app's own key-value store, private to the app and kept across restarts. */
  ZelmoraSession: {
    get(entry: { key: string }): Promise<{ value?: string }>;
    set(entry: { key: string; value: string }): Promise<void>;
  };
}

declare global {
  interface Window {
    Capacitor?: { isNativePlatform(): boolean; getPlatform(): string; Plugins: PhonePlugins };
  }
}

export interface PhoneShell extends PhonePlugins {
  /** "android" or "ios". */
  readonly platform: string;
}

/**
 * The installed app is a Capacitor web view: it puts its plugins on the window before any script of the page runs.
 * In an ordinary browser there is no shell.
 */
export function findPhoneShell(): PhoneShell | undefined {
  const native = window.Capacitor;
  return native?.isNativePlatform() ? { ...native.Plugins, platform: native.getPlatform() } : undefined;
}
