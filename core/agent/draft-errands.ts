// The résumé on the screen: she opens, changes, reads and saves it.
import { z } from "zod";
import { sharedStems, stemsOf } from "../text/words";
import { type Deed, type Desk, type Errand, type Job, list, unlessRefused } from "./desk";
import type { DraftField } from "./draft-fields";
import { showJobs } from "./job-errands";
import { allMeant, languageIn, lineMeant, namesOf, oneMeant } from "./meant";
import { MEETING_DEEDS } from "./meeting-errands";
import { respeltName } from "./put-right";
import { readReply } from "./talk";
import type { ToolArguments, ToolName } from "./tools";
import { CONTACT_DETAIL, changesContact } from "./wishes";

/** For a tool that needs nothing and is done when it answers. */
export const simply =
  <Name extends ToolName>(
    tool: Name,
    args: ToolArguments<Name>,
    answer: "done" | "undone" | "restored" | "hidden" | "downloaded" | "onScreen" | "offered",
  ): Deed =>
  async ({ use, say, words }) => {
    await use(tool, args);
    say(words[answer]);
  };

const titled = z.object({
  id: z.string(),
  title: z.string(),
  kind: z.string().optional(),
  language: z.string().optional(),
});
const resumeList = z.object({ current: z.array(titled), recommendedDocumentId: z.string().nullish() });
const draft = z.object({
  sections: z.array(z.object({ sectionIndex: z.number(), title: z.string() })),
  fields: z.array(z.object({ path: z.string(), label: z.string(), value: z.string() })),
});
const designs = z.object({ templates: z.array(z.object({ id: z.string(), name: z.string() })) });
const evidence = z.object({ evidenceTotal: z.number(), evidence: z.array(z.object({ claim: z.string().nullish() })) });

export const within = (text: string, part: string) =>
  part !== "" && text.toLowerCase().includes(part.trim().toLowerCase());

const A_LINE = /\b(?:line|bullet|point|sentence|zeile|punkt|satz)\b|บรรทัด/i;
const SECTION = /section|abschnitt|ส่วน/i;

/** Where nothing can be shown or changed she says what helps. */
function offerToWrite({ say, words, offer }: Pick<Desk, "say" | "words" | "offer">): void {
  say(words.noResume);
  offer({ errand: { order: "write", said: "" }, options: [{ id: "ats_resume", name: "" }] });
}

/** `after` is done when the person has said which one. */
async function open({ use, say, words, chosen, about, offer }: Job, after?: Errand): Promise<boolean> {
  const show = async (documentId: string) => {
    await use("open_resume_document", { documentId });
    say(words.onScreen);
    return true;
  };
  if (chosen) return show(chosen);
  const { current, recommendedDocumentId } = readReply(await use("list_resume_documents", {}), resumeList);
  const meant = about ? allMeant(about, current, namesOf) : [];
  const documentId = meant.length > 1 ? undefined : (meant[0]?.id ?? recommendedDocumentId);
  if (documentId) return show(documentId);
  if (!current.length) {
    offerToWrite({ say, words, offer });
    return false;
  }
  const several = meant.length ? meant : current;
  say(words.whichResume(list(several.map(({ title }) => title))));
  const options = several.map((resume) => ({ id: resume.id, name: namesOf(resume) }));
  offer({ errand: { order: "show", said: "" }, options, ...(after && { after }) });
  return false;
}

const readDraft = async ({ use }: Desk) => readReply(await use("inspect_resume_draft", {}), draft);
type Draft = z.output<typeof draft>;

/** Undefined when none is on the screen. */
export const openDraft = (job: Desk): Promise<Draft | undefined> => unlessRefused(readDraft(job));

/** Only a draft that stands on the screen can be saved, undone or put away. */
const withDraft =
  (deed: Deed): Deed =>
  async (job) => {
    if (await openDraft(job)) await deed(job);
    else await open({ ...job, about: "" });
  };

/** A change of the draft opens one first where there is none. */
const inDraft =
  (change: (job: Job, draft: Draft) => Promise<void> | void): Deed =>
  async (job) => {
    const present = await openDraft(job);
    const { order, said } = job;
    if (present) await change(job, present);
    else if (await open({ ...job, about: "", chosen: "" }, { order, said })) await change(job, await readDraft(job));
  };

/** "The thing about my back": of it only the last word tells which line. */
const TOPIC = /(?<!\p{L})(?:about|with|über|mit|von) (?:(?:my|the|mein\p{L}*|de[mnr]|die|das) )?([\p{L}-]+)/iu;
function lineAboutTopic(said: string, fields: readonly DraftField[]): DraftField | undefined {
  const topic = TOPIC.exec(said)?.[1];
  const [line, ...others] = topic ? fields.filter(({ value }) => wholeWord(topic).test(value)) : [];
  return others.length ? undefined : line;
}

/** Does something to the line that is meant, and asks which one while that is not clear. */
const toLine = (work: (job: Job, path: string) => Promise<void>, usual = ""): Deed =>
  inDraft(async (job, { fields }) => {
    const { line, words, say, order, offer } = job;
    const about = job.chosen ?? job.about;
    const named =
      (about ? lineMeant(about, fields) : undefined) ??
      lineAboutTopic(job.said, fields) ??
      (about ? undefined : fields.find(({ path }) => path === line.path)) ??
      (job.chosen || A_LINE.test(job.said) ? undefined : lineMeant(usual, fields));
    if (!named && job.chosen) return say(words.notFound(job.chosen.replace(/[.!?]+$/, "")));
    // "Take out the date of birth", and there is none.
    const isThere = fields.some(({ value }) => sharedStems(stemsOf(about), stemsOf(value)) > 0);
    if (!named && about && !isThere && order === "remove" && !A_LINE.test(job.said)) return say(words.notInDraft);
    if (!named) {
      say(words.whichLine);
      return offer({ errand: { order, said: "" }, options: [] });
    }
    line.path = named.path;
    return work(job, named.path);
  });

/** "Can you make it shorter", of the whole: the profile has the most words to spare. */
const PROFILE = "profile";

const assist = (op: NonNullable<ToolArguments<"assist_resume_text">["op"]>): Deed =>
  toLine(async ({ use, say, words }, path) => {
    const reply = readReply(await use("assist_resume_text", { op, path }), z.object({ changed: z.boolean() }));
    say(reply.changed ? words.draftOnly : words.unchanged);
  }, PROFILE);

/** For the whole section where one is named, else for a line. */
const toSection =
  (tool: "delete_resume_section" | "rewrite_resume_section", otherwise: Deed): Deed =>
  async (job) => {
    if (!SECTION.test(job.said)) return otherwise(job);
    return inDraft(async ({ use, say, words, about }, { sections }) => {
      const name = about.replace(SECTION, "").trim();
      const section = oneMeant(name, sections, ({ title }) => title);
      if (!section) return say(words.sections(sections.map(({ title }) => title).join(", ")));
      await use(tool, { sectionIndex: section.sectionIndex });
      say(words.draftOnly);
    })(job);
  };

/** "Four people to five people", "Leeds instead of London": what stands in the draft is what goes. */
const JOINT = /^(.+?)(?: (?:to|into|with|by|instead of|in|durch|zu|statt) |\s*เป็น\s*)(.+)$/i;

const replace: Deed = inDraft(async ({ use, say, words, about }, { fields }) => {
  const [, first = "", second = ""] = JOINT.exec(about) ?? [];
  if (!second) return say(words.whichChange);
  const holding = (part: string) => fields.find(({ value }) => within(value, part));
  const [before, after] = holding(first) || !holding(second) ? [first, second] : [second, first];
  const field = holding(before);
  const named = field ?? lineMeant(before, fields);
  if (!named) return say(words.notFound(before));
  const at = field ? field.value.toLowerCase().indexOf(before.toLowerCase()) : -1;
  const text = field ? field.value.slice(0, at) + after + field.value.slice(at + before.length) : after;
  await use("edit_resume_draft", { path: named.path, text });
  say(words.draftOnly);
});

const QUOTED = /["“„]([^"“”„]+)["“”]/;
const A_WORD =
  /(?:the word|das wort|คำว่า)\s*["“„]?([\p{L}\p{M}-]+)|^\P{L}*(?:(?:and|und|also|das|the)\s+)*([\p{L}-]+) (?:raus|weg|can go)(?!\p{L})/iu;

/** In "start" there is no "art"; Thai has no blanks. */
const wholeWord = (word: string) =>
  new RegExp(`(?<!\\p{Script=Latin})${word.replace(/[.*+?^${}()|[\]\\/]/g, "\\$&")}(?!\\p{Script=Latin})`, "iu");

/** Out of a line, which stays; false where no line has it. */
export async function takeOutWord(
  { use, say, words }: Desk,
  word: string,
  fields: readonly DraftField[],
): Promise<boolean> {
  const placeIn = (value: string) => (word && value.length > 2 * word.length ? value.search(wholeWord(word)) : -1);
  const field = fields.find(({ value }) => placeIn(value) >= 0);
  if (!field) return false;
  const at = placeIn(field.value);
  const [before, behind] = [field.value.slice(0, at), field.value.slice(at + word.length)];
  // "A passionate and reliable driver" is a reliable one, and so is "a reliable and passionate" one.
  const follows = behind.replace(/^\s*(?:,|and |und |และ)\s*/, "");
  const leads = follows === behind ? before.replace(/(?:,|\s+(?:and|und)|และ)\s*$/, "") : before;
  const joint = /[\s\p{P}]$/u.test(leads) || /^\p{P}/u.test(follows) || !leads ? "" : " ";
  const rest = `${leads}${joint}${follows.trimStart()}`.trim();
  await use("edit_resume_draft", { path: field.path, text: rest.charAt(0).toUpperCase() + rest.slice(1) });
  say(words.draftOnly);
  return true;
}

/** "Take out “passionate”." */
const withoutWord =
  (otherwise: Deed): Deed =>
  async (job) => {
    const word = (QUOTED.exec(job.said) ?? A_WORD.exec(job.said))?.slice(1).find(Boolean)?.trim() ?? "";
    if (!(await takeOutWord(job, word, (await openDraft(job))?.fields ?? []))) await otherwise(job);
  };

export const tellResumes: Deed = async ({ use, say, words }) => {
  const { current } = readReply(await use("list_resume_documents", {}), resumeList);
  say(current.length ? words.resumes(list(current.map(({ title }) => title))) : words.noResume);
};

/** Shows the designs. The one that was named, now or in answer to that, is worn. */
export const design: Deed = async ({ use, say, words, about, chosen, said, offer }) => {
  const { templates } = readReply(await use("list_resume_templates", {}), designs);
  if (!templates.length) return say(words.noDesigns);
  const id = chosen ?? (about && oneMeant(about, templates, ({ name }) => name)?.id);
  if (!id) {
    say(words.designs(list(templates.map(({ name }) => name))));
    return offer({ errand: { order: "design", said }, options: templates });
  }
  await use("select_resume_template", { templateId: id });
  await use("close_resume_template_dialog", {});
  say(words.draftOnly);
};

/** Millimetres, and for the line height multiples of the text. */
const SPACING = { pageMargin: [12, 22], sectionGap: [3, 9], lineHeight: [1.25, 1.6] } as const;
const LESS = /less|small|narrow|reduce|decrease|weniger|klein|schmal|verringer|ลด|แคบ|น้อย/i;

const spacing: Deed = async ({ use, say, words, said }) => {
  const setting = /margin|r[aä]nd|ขอบ/i.test(said) ? "pageMargin" : SECTION.test(said) ? "sectionGap" : "lineHeight";
  await use("set_resume_spacing", { setting, value: SPACING[setting][LESS.test(said) ? 0 : 1] });
  say(words.draftOnly);
};

/** "Save us the second one", when no draft is open. */
const A_JOB = /\b(?:one|jobs?)\b|(?<!\p{L})(?:stellen?|ersten?|zweiten?|dritten?)(?!\p{L})|งาน|อัน/iu;

/** They belong to the person and not to one résumé. In an open draft they stand in its editor. */
const unlessContact =
  (otherwise: Deed): Deed =>
  async (job) => {
    if (!CONTACT_DETAIL.test(job.said) && !changesContact(job.said)) return otherwise(job);
    const name = (await openDraft(job))?.fields.find(({ path }) => path === "identity.name");
    const right = name && respeltName(name.value, job.said);
    if (name && right) {
      await job.use("edit_resume_draft", { path: name.path, text: right });
      return job.say(job.words.draftOnly);
    }
    if (await openDraft(job)) return job.say(job.words.inEditor);
    await job.use("open_page", { page: "contact" });
    job.say(job.words.contact);
  };

export const DRAFT_DEEDS = {
  async show(job) {
    await open(job);
  },
  async write({ use, say, words, said, occasion }) {
    const isDesigned = /design|recruiter|people|photo|nice|schön|gestaltet|menschen|personaler|สวย/i.test(said);
    const language = languageIn(said) ?? occasion.language;
    const kind = isDesigned ? "recruiter_resume" : "ats_resume";
    if (await unlessRefused(use("prepare_resume_preview", { kind, language })))
      return say(words.onScreen, words.newDraft);
    // There is nothing yet that it could be written from, or nothing that the person has confirmed.
    const { evidenceTotal } = readReply(await use("read_confirmed_evidence", { limit: 1 }), evidence);
    await use("open_page", { page: evidenceTotal ? "contact" : "generator" });
    say(evidenceTotal ? words.confirmFirst : words.beginFirst);
  },
  rewriteAll: simply("propose_rewrite", {}, "offered"),
  async saveDraft(job) {
    if (!(await openDraft(job))) {
      if (A_JOB.test(job.said)) return showJobs(job);
      return void (await open({ ...job, about: "" }));
    }
    await job.use("request_resume_save", {});
    job.say(job.words.approve);
  },
  undo: withDraft(simply("undo_resume_change", {}, "undone")),
  redo: withDraft(simply("redo_resume_change", {}, "done")),
  original: withDraft(simply("restore_original_resume", {}, "restored")),
  showDraft: withDraft(simply("open_resume_player", {}, "onScreen")),
  hide: withDraft(simply("close_resume_player", {}, "hidden")),
  hideDesigns: simply("close_resume_template_dialog", {}, "done"),
  download: withDraft(simply("download_resume_pdf", {}, "downloaded")),
  shorter: assist("shorter"),
  stronger: assist("stronger"),
  plainer: assist("plainer"),
  fix: assist("fix"),
  reword: toSection("rewrite_resume_section", assist("rewrite")),
  compose: toLine(async ({ use, say, words, said }, path) => {
    await use("generate_resume_text", { path, instruction: said.slice(0, 600) });
    say(words.draftOnly);
  }),
  remove: toSection(
    "delete_resume_section",
    withoutWord(
      toLine(async ({ use, say, words }, path) => {
        await use("remove_resume_text", { path });
        say(words.draftOnly);
      }),
    ),
  ),
  replace: unlessContact(replace),
  // What no tool does: their order, new lines, other languages.
  edit: unlessContact(inDraft(({ say, words }) => say(words.inEditor))),
  design,
  spacing,
  read: inDraft(async ({ say, words, about, chosen, offer }, { sections, fields }) => {
    const line = lineMeant(chosen ?? about, fields);
    if (line) return say(line.value);
    say(words.sections(sections.map(({ title }) => title).join(", ")));
    offer({ errand: { order: "read", said: "" }, options: sections.map(({ title }) => ({ id: title, name: title })) });
  }),

  ...MEETING_DEEDS,
} satisfies Partial<Record<Errand["order"], Deed>>;
