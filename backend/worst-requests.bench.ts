import { randomBytes } from "node:crypto";
import { once } from "node:events";
import { Agent, request } from "node:http";
import { text } from "node:stream/consumers";
import { setTimeout } from "node:timers/promises";
import { MEGABYTE } from "../core/contract/fields";
import { nestedFormsPdf, twiceDeflatedPdf } from "./ats/testing/hostile-pdfs";
import { hugePicture } from "./templates/testing/huge-picture";

const CV = "/functions/v1/merkavo-cv";
const ATS = "/functions/v1/merkavo-ats";
const JSON_TYPE = { "content-type": "application/json" };
const BETWEEN_ASKS_MS = 10;

interface Sent {
  path: string;
  body?: string;
  headers?: Record<string, string>;
  /** How many are sent at once. */
  times?: number;
  /** An address of its own; otherwise the other person's. */
  from?: string;
  /** Within all limits: it may be answered instead of refused. */
  isAllowed?: boolean;
}

const newKey = () => `u_${randomBytes(8).toString("hex")}`;
const noise = (megabytes: number) => randomBytes(megabytes * MEGABYTE).toString("base64");
const many = <Item>(count: number, item: (at: number) => Item) => Array.from({ length: count }, (_, at) => item(at));
const action = (name: string, fields: object) => ({
  path: CV,
  body: JSON.stringify({ action: name, ownerKey: newKey(), ...fields }),
});
const mode = (name: string, fields: object) => ({
  path: ATS,
  body: JSON.stringify({ mode: name, ownerKey: newKey(), ...fields }),
});
const ocr = (pdf: Buffer) => action("ce_ocr", { fileBase64: pdf.toString("base64"), fileSha256: "" });
const print = (name: string, photo: string, items: string[]) =>
  action("ce_resume_pdf", { doc: { identity: { name, photo }, sections: [{ type: "list", items }] } });
const upload = (dataBase64: string) => ({
  path: "/zm-auth/uploads",
  body: JSON.stringify({ filename: "a", mime: "", kind: "document", dataBase64 }),
});
const pages = () =>
  action("ce_source_pages", {
    fileSha256: randomBytes(32).toString("hex"),
    filename: "a",
    transcript: "",
    pages: many(4, () => ({ jpegBase64: noise(1.5), width: 1, height: 1 })),
    colorGrid: many(16, () => many(12, () => "#ffffff").join(" ")),
  });

const LONG_CAREER = {
  workHistory: many(500, (at) => ({ title: `${at} ${"x ".repeat(140)}`, startDate: "1950", endDate: "2025" })),
  locations: many(100, () => "a,".repeat(150)),
};
const slowJobs = (count: number) =>
  many(count, (at) => ({
    id: `${at}`,
    title: `${at}`,
    skills: many(12, (skill) => "a".repeat(1 + ((at + skill) % 40))),
    desc: "a\n".repeat(300),
  }));

/** The worst that is known. `signedIn` are the headers of somebody with an account. */
const worstRequests = (signedIn: Record<string, string>): Record<string, () => Sent> => ({
  "a PDF of nested forms": () => ocr(nestedFormsPdf()),
  "a PDF that unpacks to 2 GB": () => ocr(twiceDeflatedPdf()),
  "12 MB that are no PDF": () => ocr(randomBytes(12 * MEGABYTE)),
  "a form of 100,000 fields": () => ({
    path: ATS,
    headers: { "content-type": "multipart/form-data; boundary=b" },
    body: `${'--b\r\nContent-Disposition: form-data; name="a"\r\n\r\n\r\n'.repeat(100_000)}--b--`,
  }),
  "reading 200,000 characters": () => ({ ...mode("parse_text", { rawText: "a@".repeat(100_000) }), isAllowed: true }),
  "ranking 40,000 Thai letters": () => ({
    ...mode("rank", { profile: {}, jobs: many(8, (at) => ({ id: `${at}`, desc: "ก".repeat(40_000) })) }),
    isAllowed: true,
  }),
  "ranking 500 slow jobs": () => ({ ...mode("rank", { profile: LONG_CAREER, jobs: slowJobs(500) }), isAllowed: true }),
  "matching 26 MB of text": () => mode("match", { profile: {}, rawText: "word ".repeat(5_200_000), jobs: [] }),
  "40 slow matches at once, from another address": () => ({
    ...mode("match", { profile: LONG_CAREER, rawText: "a".repeat(200_000), jobs: slowJobs(4) }),
    times: 40,
    from: "127.0.0.2",
    isAllowed: true,
  }),
  "30 MB of empty records": () => ({ path: CV, body: `[${"{},".repeat(10_000_000)}{}]` }),
  "12,000 empty roles": () => ({
    ...mode("rank", { profile: { workHistory: many(12_000, () => ({})) }, jobs: [] }),
    isAllowed: true,
  }),
  "a search for every Thai letter": () => ({
    path: `/functions/v1/merkavo-jobs?runId=1&q=${encodeURIComponent(many(46, (at) => String.fromCharCode(0xe01 + at)).join(" "))}`,
    isAllowed: true,
  }),
  "diagnosing 400 long Thai lines, with a profile and notes": () => {
    const lines = many(400, (at) => `• ${at} ${"พัฒนาระบบจองคิวสำหรับโรงพยาบาล".repeat(6)}`).join("\n");
    const cvText = `Ann Lee\nExperience\nBuyer, Acme Ltd   2019 – 2020\n${lines}`;
    return {
      ...action("ce_diagnose", { cvText, linkedinText: cvText, notes: lines.slice(0, 20_000) }),
      isAllowed: true,
    };
  },
  "40 searches for answers in endless repeats, from another address": () => ({
    ...action("ce_answers_from_text", {
      text: " ก".repeat(100_000),
      questions: many(60, (at) => ({ key: `${at}`, label: `${at}${" ก".repeat(300)}` })),
    }),
    times: 40,
    from: "127.0.0.2",
    isAllowed: true,
  }),
  "rewording six of the longest passages": () => ({
    ...action("ce_assist_rewrite", {
      deliverableId: "draft",
      passages: many(6, () => ({
        path: "sections.0.items.0",
        selectedText: "",
        fieldText: `${"Ab, 1 ".repeat(9)}a.\n`.repeat(99),
      })),
    }),
    isAllowed: true,
  }),
  "printing 8 MB of signs": () => print("A", "", ["<".repeat(8_000_000)]),
  "printing an endless résumé": () =>
    print(
      "A",
      "",
      many(24_000, () => "a b c d e f"),
    ),
  "printing a photo of 400 million dots": () => ({ ...print("A", hugePicture(), ["A"]), isAllowed: true }),
  "the largest pictures of pages": () => ({ ...pages(), isAllowed: true }),
  "six uploads of 60 MB without a sign-in": () => ({ ...upload(noise(45)), times: 6 }),
  "the largest upload": () => ({ ...upload(noise(47)), headers: signedIn, isAllowed: true }),
});

async function signUp(origin: string): Promise<Record<string, string>> {
  const post = (path: string, body: object) =>
    fetch(`${origin}/zm-auth${path}`, {
      method: "POST",
      headers: { ...JSON_TYPE, origin },
      body: JSON.stringify(body),
    });
  await post("/auth/signup", { email: "mallory@example.com", password: newKey() });
  const outbox = await (await fetch(`${origin}/outbox`)).text();
  const confirmed = await post("/auth/confirm", { token: /confirm=([\w-]+)/.exec(outbox)?.[1] });
  return { origin, cookie: confirmed.headers.getSetCookie().join("; ") };
}

/** What was wrong with the answer; "" for a sentence, or for the result of a request that is allowed. */
async function faultOfAnswer(origin: string, sent: Sent, bytes: Buffer | undefined): Promise<string> {
  const sending = request(origin + sent.path, {
    method: bytes ? "POST" : "GET",
    headers: { ...JSON_TYPE, origin, ...sent.headers },
    agent: new Agent({ keepAlive: true, family: 4, localAddress: sent.from }),
  });
  // Without a length, as a sender does who wants the backend to read on.
  if (bytes) sending.write(bytes);
  const [reply] = await once(sending.end(), "response");
  // The backend may hang up on the rest of a request that it has refused.
  sending.on("error", () => {});
  const { error } = JSON.parse(await text(reply));
  sending.destroy();
  const isSentence = reply.statusCode !== 500 && /^[A-Z].+\.$/.test(error);
  return isSentence || (reply.statusCode === 200 && sent.isAllowed) ? "" : `${reply.statusCode} ${error}`;
}

/** Sends each of the worst requests to the running backend, while another person keeps asking for their résumés. */
export async function* waitsBesideWorstRequests(origin: string) {
  const other = { method: "POST", headers: JSON_TYPE, body: action("ce_resumes", {}).body };
  for (const [what, make] of Object.entries(worstRequests(await signUp(origin)))) {
    const sent = make();
    const bytes = sent.body === undefined ? undefined : Buffer.from(sent.body);
    const faults = many(sent.times ?? 1, () => faultOfAnswer(origin, sent, bytes).catch(String));
    let isUnderWay = true;
    const answered = Promise.all(faults).finally(() => {
      isUnderWay = false;
    });
    let waitMs = 0;
    while (isUnderWay) {
      const start = performance.now();
      const reply = await fetch(origin + CV, other);
      if (!reply.ok) throw new Error(`Beside ${what} the other person got ${reply.status}.`);
      await reply.arrayBuffer();
      waitMs = Math.max(waitMs, performance.now() - start);
      await setTimeout(BETWEEN_ASKS_MS);
    }
    yield { what, waitMs, faults: (await answered).filter(Boolean) };
  }
}
