import { resolve } from "node:path";
import { fileURLToPath } from "node:url";
import { z } from "zod";
import { StartFault } from "./start-fault";

const origin = z.url({ protocol: /^https?$/ }).transform((address) => new URL(address).origin);

/** A client that an operator has registered with a provider. */
export interface ProviderClient {
  id: string;
  secret: string;
}

/** Every setting of the backend: an environment variable each, all optional. */
const environment = z.object({
  PORT: z.coerce.number().int().min(1).max(65_535).default(4173),
  /** The network address to listen on; "0.0.0.0" lets other devices in. */
  HOST: z.string().min(1).default("127.0.0.1"),
  /** Where the embedded database lives. */
  DATA_DIR: z.string().min(1).default("data"),
  /** A PostgreSQL server to use instead of the embedded database. */
  DATABASE_URL: z.url({ protocol: /^postgres(ql)?$/ }).optional(),
  /** Where people open the product, when that is another address than this process's own. */
  PAGE_ORIGIN: origin.optional(),
  /** "1" when a proxy in front of this process names the visitor's address in X-Forwarded-For. */
  TRUST_PROXY: z.enum(["0", "1"]).default("0"),
  /** Public job boards to gather postings from: "arbeitnow,greenhouse:acme". Without one the feed holds samples. */
  JOB_BOARDS: z
    .string()
    .default("")
    .transform((names) => names.split(/[\s,]+/).filter(Boolean)),
  /** For tests: a server on this machine that plays all boards, each below a folder with its host's name. */
  JOB_BOARDS_STAND_IN: z.url({ protocol: /^http$/, hostname: /^(?:localhost|127\.0\.0\.1)$/ }).optional(),
  /** A mail server, as smtp:// or smtps:// address; without one, mail waits in the local outbox. */
  SMTP_URL: z.url({ protocol: /^smtps?$/ }).optional(),
  /** Clients registered with providers, the first two for mailboxes, the others for signing in. */
  GMAIL_CLIENT_ID: z.string().optional(),
  GMAIL_CLIENT_SECRET: z.string().optional(),
  OUTLOOK_CLIENT_ID: z.string().optional(),
  OUTLOOK_CLIENT_SECRET: z.string().optional(),
  GOOGLE_CLIENT_ID: z.string().optional(),
  GOOGLE_CLIENT_SECRET: z.string().optional(),
  FACEBOOK_CLIENT_ID: z.string().optional(),
  FACEBOOK_CLIENT_SECRET: z.string().optional(),
  /** What people's access to their mailboxes is encrypted with. */
  MAILBOX_KEY: z.string().min(32).optional(),
  /** For tests: a server on this machine that plays all providers, each below a folder with its host's name. */
  PROVIDERS_STAND_IN: z.url({ protocol: /^http$/, hostname: /^(?:localhost|127\.0\.0\.1)$/ }).optional(),
  MAIL_FROM: z.string().min(3).default("Zelmora <hello@zelmora.example>"),
  /** The scheme of the addresses that open the installed app. */
  APP_SCHEME: z
    .string()
    .regex(/^[a-z][a-z0-9.+-]*$/)
    .default("app.zelmora.client"),
  /** The Chromium that prints résumés, when it is not found on the PATH. */
  CHROMIUM: z.string().optional(),
  /** How many times as long as usual heavy work may take, such as reading and printing, on a slow machine. */
  PATIENCE: z.coerce.number().min(1).max(20).default(1),
  /** A server that speaks the chat-completions protocol, up to and without "/chat/completions". */
  MODEL_URL: z.url({ protocol: /^https?$/ }).optional(),
  MODEL_NAME: z.string().optional(),
  MODEL_KEY: z.string().optional(),
  /** A server that hears and speaks for Odalie, up to and without "/audio/transcriptions" and "/audio/speech". */
  SPEECH_URL: z.url({ protocol: /^https?$/ }).optional(),
  SPEECH_KEY: z.string().optional(),
  /** What it calls its models, where not by the usual names. */
  SPEECH_HEARING_MODEL: z.string().default("whisper-1"),
  SPEECH_SPEAKING_MODEL: z.string().default("tts-1"),
  /** The built pages. */
  PAGES_DIR: z.string().default(fileURLToPath(new URL("../client", import.meta.url))),
});

export type Settings = ReturnType<typeof readSettings>;

function clientOf(data: z.infer<typeof environment>, name: "GMAIL" | "OUTLOOK" | "GOOGLE" | "FACEBOOK") {
  const { [`${name}_CLIENT_ID` as const]: id, [`${name}_CLIENT_SECRET` as const]: secret } = data;
  if (Boolean(id) !== Boolean(secret))
    throw new StartFault(`A client needs both settings, ${name}_CLIENT_ID and ${name}_CLIENT_SECRET.`);
  return id && secret ? ({ id, secret } satisfies ProviderClient) : undefined;
}

export function readSettings(variables: Record<string, string | undefined>) {
  // An empty variable means "not set": that is how compose files and shells leave one out.
  const given = Object.fromEntries(Object.entries(variables).filter(([, value]) => value));
  const read = environment.safeParse(given);
  if (!read.success) {
    const [issue] = read.error.issues;
    throw new StartFault(`The setting ${String(issue?.path[0])} cannot be used: ${issue?.message}.`);
  }
  const { data } = read;
  if (Boolean(data.MODEL_URL) !== Boolean(data.MODEL_NAME))
    throw new StartFault("A language model needs both settings, MODEL_URL and MODEL_NAME.");
  const mailboxClients = { GMAIL: clientOf(data, "GMAIL"), OUTLOOK: clientOf(data, "OUTLOOK") };
  if ((mailboxClients.GMAIL || mailboxClients.OUTLOOK) && !data.MAILBOX_KEY)
    throw new StartFault("Real mailboxes need MAILBOX_KEY, a secret of at least 32 characters.");
  return {
    port: data.PORT,
    host: data.HOST,
    dataFolder: resolve(data.DATA_DIR),
    databaseUrl: data.DATABASE_URL,
    pageOrigin: data.PAGE_ORIGIN ?? `http://localhost:${data.PORT}`,
    trustProxy: data.TRUST_PROXY === "1",
    jobBoards: data.JOB_BOARDS,
    jobBoardsStandIn: data.JOB_BOARDS_STAND_IN,
    smtpUrl: data.SMTP_URL,
    mailFrom: data.MAIL_FROM,
    mailboxClients,
    signInClients: { google: clientOf(data, "GOOGLE"), facebook: clientOf(data, "FACEBOOK") },
    mailboxKey: data.MAILBOX_KEY ?? "",
    providersStandIn: data.PROVIDERS_STAND_IN,
    appScheme: data.APP_SCHEME,
    chromium: data.CHROMIUM,
    patience: data.PATIENCE,
    model:
      data.MODEL_URL && data.MODEL_NAME
        ? { url: data.MODEL_URL, name: data.MODEL_NAME, key: data.MODEL_KEY }
        : undefined,
    speech: data.SPEECH_URL
      ? {
          url: data.SPEECH_URL,
          key: data.SPEECH_KEY,
          hearingModel: data.SPEECH_HEARING_MODEL,
          speakingModel: data.SPEECH_SPEAKING_MODEL,
        }
      : undefined,
    pagesFolder: resolve(data.PAGES_DIR),
  };
}
