import type { OfficialTemplates } from "../../core/contract/app-settings";
import type { ButtonSetId } from "../../core/contract/looks";
import type { LanguageCode } from "../../core/text/language";
import type { AuthReturn } from "./auth-return";

/** The phone bridge: present on every app page, `native` only inside the installed app. */
export interface PhoneBridge {
  readonly platform: string;
  readonly native: boolean;
  readonly session: {
    get(): Promise<string>;
    set(value: string): Promise<void>;
  };
  signIn(provider: string, options?: { link?: boolean }): Promise<void>;
  openAuthLink(url: string): Promise<void>;
  /** Asks once for the consent to AI processing when the action needs it; rejects when the person refuses. */
  beforeProcessing(action: string): Promise<void>;
  downloadFile(blob: Blob, filename: string): Promise<void>;
}

export type { LanguageCode };

export interface Language {
  code: LanguageCode;
  label: string;
  native: string;
  locale: string;
  dir: "ltr";
}

/** The translation runtime: what is painted in English shows in the person's language. */
export interface TranslationRuntime {
  readonly langs: Record<LanguageCode, Language>;
  readonly order: readonly LanguageCode[];
  readonly lang: LanguageCode;
  readonly ready: boolean;
  t(text: unknown, vars?: Record<string, unknown>): string;
  lookup(text: unknown, isLabel?: boolean): string | undefined;
  set(code: string): void;
  register(code: string, table: Record<string, string>): void;
  onChange(listener: (code: LanguageCode) => void): () => void;
  refresh(): void;
  /** The English that a text node or an element's attribute shows a translation of. */
  sourceOf(node: Node, attribute?: string): string;
  readonly fmt: {
    readonly locale: string;
    number(value: number, options?: Intl.NumberFormatOptions): string;
    money(value: number, currency?: string): string;
    date(value: Date | number | string, options?: Intl.DateTimeFormatOptions): string;
    list(items: readonly string[]): string;
  };
  buildPicker(): HTMLElement;
  styles(): void;
  docLang(): LanguageCode;
  /** Asks for the whole dictionary of the current language. Resolves when it is here or cannot be had. */
  whenReady(): Promise<void>;
}

interface ButtonSetSwitcher {
  current(): string;
  preview(id: string): string;
  restore(): string;
  save(id: ButtonSetId): Promise<string>;
  refresh(): Promise<string>;
}

export type IconSetVersion = "v1" | "v2";

interface IconSetSwitcher {
  current(): IconSetVersion;
  saved(): IconSetVersion;
  preview(version: string): void;
  restore(): void;
  refresh(): Promise<IconSetVersion>;
  save(version: string): Promise<IconSetVersion>;
}

declare global {
  interface Window {
    ZMMobile?: PhoneBridge;
    /** What the head script asks of the sign-in client, which arrives after it. */
    ZMAuth?: {
      anonKey(): string;
      boot(force?: boolean): Promise<unknown>;
      headers(action: string): Promise<Record<string, string>>;
    };
    ZMI18N?: TranslationRuntime;
    ZM_I18N_REGISTER?: (code: string, table: Record<string, string>) => void;
    ZMButtonSet?: ButtonSetSwitcher;
    ZMIconSet?: IconSetSwitcher;
    ZMOfficialTemplates?: (configuration: unknown) => void;
    ZM_TEMPLATE_OFFICIAL?: OfficialTemplates;
    rtApplyOfficial?: (configuration: OfficialTemplates) => unknown;
    /** Gives the PDF writer the résumé fonts. */
    ZM_REGISTER_PDF_FONTS?: () => unknown;
    ZMAppNavigate?: (route: string) => void;
    /** The app's own dialog for the question about processing. */
    zmAskConsent?: (question: string, facts: readonly string[]) => Promise<boolean>;
    /** For the phone's back button; says whether anything lay over the screen. */
    zmCloseTopLayer?: () => boolean;
    /** The last hand-off with an intent, for a screen that mounts after "zm:auth-resume" was sent. */
    __zmPendingAuthResume?: AuthReturn;
  }
}
