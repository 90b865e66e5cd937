// What she does for the person with the tools of the page: what it needs, and what she says about it.
import { z } from "zod";
import { lineMeant, oneMeant, resumeMeant } from "./meant";
import { type Occasion, readReply, type Talk, ToolRefusal } from "./talk";
import type { ToolArguments, ToolName } from "./tools";
import { fitting, readWhen, spokenTime } from "./when";
import type { Words } from "./words";

/** What the talk is about: it lives as long as the conversation. */
export interface Topic {
  /** The line of the draft that was spoken of last: "that". */
  path?: string;
  /** Takes the answer to what she has just asked; false when it was none. */
  asks?: ((answer: string) => Promise<boolean>) | undefined;
  /** The free times that she has named last: "book it". */
  times?: readonly string[];
}

export interface Desk extends Talk {
  topic: Topic;
  occasion: Occasion;
  words: Words;
  /** The sentence without its courtesies, in lower case. */
  said: string;
  /** The same as it was heard. */
  heard: string;
}

const MOST_NAMED = 3;
const DAY_MS = 86_400_000;
const SLOT_RANGE_MS = 13 * DAY_MS;

/** For a tool that needs nothing and is done when it answers. */
export const simply =
  <Name extends ToolName>(tool: Name, args: ToolArguments<Name>, answer: keyof Words = "done") =>
  async ({ use, say, words }: Desk) => {
    await use(tool, args);
    const sentence = words[answer];
    if (typeof sentence === "string") say(sentence);
  };

const titled = z.object({
  id: z.string(),
  title: z.string(),
  kind: z.string().optional(),
  language: z.string().optional(),
});
export const resumeList = z.object({
  resumes: z.array(titled),
  current: z.array(titled),
  recommendedDocumentId: z.string().nullish(),
});
export const tailoredRuns = z.object({
  runs: z.array(z.object({ jobId: z.coerce.string(), title: z.string().default(""), company: z.string().default("") })),
});
const draft = z.object({
  sections: z.array(z.object({ sectionIndex: z.number(), title: z.string() })),
  fields: z.array(z.object({ path: z.string(), label: z.string(), value: z.string() })),
});
export const bookings = z.object({
  bookings: z.array(z.object({ id: z.coerce.string(), starts_at: z.string(), time_zone: z.string().optional() })),
});
const slots = z.object({ slots: z.array(z.string()) });
const designs = z.object({ templates: z.array(z.object({ id: z.string(), name: z.string() })) });
const changed = z.object({ changed: z.boolean() });

export const list = (names: readonly string[]) => names.slice(0, MOST_NAMED).join(", ");
/** Words that go into a résumé keep their capitals. */
export function asHeard(words: string, heard: string): string {
  const at = heard.toLowerCase().lastIndexOf(words);
  return at < 0 ? words : heard.slice(at, at + words.length);
}
export const within = (text: string, part: string) => text.toLowerCase().includes(part.trim().toLowerCase());
export const readDraft = async ({ use }: Desk) => readReply(await use("inspect_resume_draft", {}), draft);

/** The line of the draft that somebody means: without words the one that was spoken of last. */
async function lineOf(desk: Desk, words = "") {
  const { fields } = await readDraft(desk);
  const line = words ? lineMeant(words, fields) : fields.find(({ path }) => path === desk.topic.path);
  if (line) desk.topic.path = line.path;
  return line;
}

/** Does something to a line, and asks which one while that is not clear. */
export async function withLine(desk: Desk, words: string | undefined, work: (path: string) => Promise<void>) {
  const line = await lineOf(desk, words);
  if (line) return work(line.path);
  desk.say(desk.words.whichLine);
  desk.topic.asks = async (answer) => {
    const named = await lineOf(desk, answer);
    if (named) await work(named.path);
    return named !== undefined;
  };
}

export async function sectionOf(desk: Desk, name: string): Promise<number> {
  const { sections } = await readDraft(desk);
  const section = sections.find(({ title }) => within(title, name));
  if (!section) throw new ToolRefusal(desk.words.sections(sections.map(({ title }) => title).join(", ")));
  return section.sectionIndex;
}

export async function openResume(desk: Desk, wanted = ""): Promise<void> {
  const { use, say, words, topic } = desk;
  const { current, recommendedDocumentId } = readReply(await use("list_resume_documents", {}), resumeList);
  const show = async (documentId: string) => {
    await use("open_resume_document", { documentId });
    say(words.onScreen);
  };
  const documentId = resumeMeant(wanted, current)?.id ?? recommendedDocumentId;
  if (documentId) return show(documentId);
  if (!current.length) return say(words.noResume);
  say(words.whichResume(list(current.map(({ title }) => title))));
  topic.asks = async (answer) => {
    const named = resumeMeant(answer, current);
    if (named) await show(named.id);
    return named !== undefined;
  };
}

export const assist = (desk: Desk, op: NonNullable<ToolArguments<"assist_resume_text">["op"]>, what?: string) =>
  withLine(desk, what, async (path) => {
    const reply = readReply(await desk.use("assist_resume_text", { op, path }), changed);
    desk.say(reply.changed ? desk.words.draftOnly : desk.words.unchanged);
  });

/** Shows the designs. The one that was named, now or in answer to that, is worn. */
export async function chooseDesign(desk: Desk, name = ""): Promise<void> {
  const { use, say, words, topic } = desk;
  const { templates } = readReply(await use("list_resume_templates", {}), designs);
  if (!templates.length) return say(words.noDesigns);
  const wear = async (wanted: string) => {
    const design = oneMeant(wanted, templates, (template) => template.name);
    if (!design) return false;
    await use("select_resume_template", { templateId: design.id });
    await use("close_resume_template_dialog", {});
    say(words.draftOnly);
    return true;
  };
  if (await wear(name)) return;
  say(words.designs(list(templates.map((template) => template.name))));
  topic.asks = wear;
}

export async function freeTimes({ use, occasion, said }: Desk): Promise<string[]> {
  const { language, timeZone } = occasion;
  const now = occasion.now();
  const reply = await use("get_odalie_meeting_times", {
    from: now.toISOString(),
    to: new Date(now.getTime() + SLOT_RANGE_MS).toISOString(),
    timeZone,
  });
  return fitting(readReply(reply, slots).slots, readWhen(said, language, timeZone, now), language, timeZone);
}

/** The meeting that a change is about: the next one. */
export async function nextMeeting({ use, words }: Desk): Promise<string> {
  const [next] = readReply(await use("list_odalie_meetings", {}), bookings).bookings;
  if (!next) throw new ToolRefusal(words.noMeetings);
  return next.id;
}

/** The card waits for the person, and the tool for the card. Declining is no failure and has no reason. */
export async function awaitPress({ use, say, words }: Desk, change: ToolArguments<"propose_odalie_meeting_action">) {
  try {
    await use("propose_odalie_meeting_action", change);
    say(words.done);
  } catch (failure) {
    if (!(failure instanceof ToolRefusal) || failure.message) throw failure;
    say(words.noChange);
  }
}

export async function propose(desk: Desk, action: "book" | "reschedule"): Promise<void> {
  const { say, words, occasion } = desk;
  const meeting = action === "book" ? {} : { bookingId: await nextMeeting(desk) };
  const { day, hour } = readWhen(desk.said, occasion.language, occasion.timeZone, occasion.now());
  const [start] = (!day && hour === null && desk.topic.times) || (await freeTimes(desk));
  if (!start) return say(words.noTimes);
  const { language, timeZone } = occasion;
  say(words.confirmOnCard(spokenTime(start, language, timeZone)));
  await awaitPress(desk, { action, ...meeting, start, timeZone });
}

/** Millimetres, and for the line height multiples of the text. */
const SPACING = { pageMargin: [12, 22], sectionGap: [3, 9], lineHeight: [1.25, 1.6] } as const;

export async function space({ use, say, words }: Desk, setting: keyof typeof SPACING, isMore: boolean): Promise<void> {
  await use("set_resume_spacing", { setting, value: SPACING[setting][isMore ? 1 : 0] });
  say(words.draftOnly);
}
