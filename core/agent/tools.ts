// What Odalie can ask the page to do. The rules, a language model and the tests all read this one table.
import { z } from "zod";

/**
 * Both flags can be true or missing and nothing else, so an entry that leaves one out has no such
 * limit. isOffered reads them as they stand.
 */
interface Tool {
  /** Written for a language model. */
  description: string;
  /**
   * An object schema and not just any schema, because toolLines lists its properties and
   * ToolArguments takes the types of its fields from it.
   */
  arguments: z.ZodObject;
  /** Ending the call and offering the rewrite after it belong to a call, not to a meeting. */
  onlyInCalls?: true;
  /** Done on the person's yes to what they were shown, and never by a language model. */
  needsYes?: true;
}

/**
 * The type parameter keeps the exact schema of each entry. With a plain ZodObject as the type,
 * ToolArguments could no longer tell one tool's fields from another's. Entries with a flag spread
 * this result and set the flag beside it.
 */
const tool = <Arguments extends z.ZodObject>(description: string, args: Arguments) => ({
  description,
  arguments: args,
});

/**
 * Shared by the tools that take nothing; toolLines writes those with empty brackets, as in
 * "open_documents(): Shows …".
 */
const none = z.object({});
/**
 * Counts from zero. A field that uses it should have a name ending in "offset", as toolLines
 * leaves such fields out by their names and not by their schema.
 */
const from = z.int().min(0).optional();
/**
 * Both ends are included: atMost(25) takes 1 and 25, and refuses 0 and 26. Leaving the field out
 * is allowed too.
 */
const atMost = (most: number) => z.int().min(1).max(most).optional();
/**
 * Bounds the length from above alone, so an empty string passes. Fields that need at least one
 * character add min(1) themselves, as the body of an email does.
 */
const text = (longest: number) => z.string().max(longest);
const name = z.string().min(1).max(300);
/**
 * The description lands in the JSON schema of the field, but toolLines keeps just the choices and
 * the type, so it does not show in those lines.
 */
const questionKey = z.string().min(1).max(1_000).describe("Of the question");
/**
 * Needs a zone at the end, either "Z" or an offset: "2026-03-10T11:00:00+01:00" passes, and the
 * same without "+01:00" is refused, because it would not fix a moment.
 */
const time = z.iso.datetime({ offset: true });
const timeZone = z.string().min(1).max(60).describe("IANA name");
const path = z.string().min(1).max(200).describe("From inspect_resume_draft");
/**
 * Counts from zero. The schema sets no upper limit, as it cannot know how many sections a draft
 * has.
 */
const sectionIndex = z.int().min(0).describe("From inspect_resume_draft");

/**
 * The keys are the names that tools are called by, and their order is the order of the lines in
 * toolLines. "satisfies" checks each entry against Tool without widening it, so the names and the
 * schemas stay exact for the types below.
 */
export const TOOLS = {
  end_call: { ...tool("Ends the call a moment later, after your goodbye.", none), onlyInCalls: true },
  propose_rewrite: {
    ...tool(
      "Offers to write the person's resumes again after the call, with what they answered.",
      z.object({ reason: text(300).optional() }),
    ),
    onlyInCalls: true,
  },
  open_account_settings: tool("Shows the person's account settings.", none),
  open_documents: tool("Shows the screen with all the person's documents.", none),

  open_page: tool(
    "Shows the jobs that fit the person (matches), the search of all jobs with the words typed in (jobs), the page where they confirm their work and change their contact details (contact), or the one where they write a resume from nothing (generator).",
    z.object({ page: z.enum(["matches", "jobs", "contact", "generator"]), search: text(200).optional() }),
  ),
  read_job_advert: tool("Reads the job advert that is open on the screen.", none),

  list_odalie_meetings: tool("Lists the person's upcoming meetings with you.", none),
  get_odalie_meeting_times: tool(
    "Finds free times for a meeting, within at most 14 days.",
    z.object({ from: time, to: time, timeZone }),
  ),
  propose_odalie_meeting_action: tool(
    "Shows a card on which the person confirms that a meeting is booked, moved or cancelled. Take the start from get_odalie_meeting_times and the booking from list_odalie_meetings. Withdraw takes the card away when they say no to it.",
    z.object({
      action: z.enum(["book", "reschedule", "cancel", "withdraw"]),
      bookingId: text(100).optional(),
      start: time.optional(),
      timeZone: timeZone.optional(),
    }),
  ),

  read_confirmed_evidence: tool(
    "Reads what the person has confirmed about their work, their resume's text, earlier answers and what is open.",
    z.object({
      offset: from,
      limit: atMost(25),
      sourceOffset: from,
      answerOffset: from,
      answerLimit: atMost(15),
      timelineOffset: from,
      timelineLimit: atMost(25),
      openItemOffset: from,
      openItemLimit: atMost(25),
      atsHistoryOffset: from,
      atsHistoryLimit: atMost(20),
    }),
  ),
  inspect_ats_tracking: tool("Reads the latest check of the person's resume and the scores before it.", none),
  list_resume_documents: tool("Lists the saved resumes.", none),
  open_resume_document: tool(
    "Opens a saved resume on the screen as a draft; the saved one stays as it is.",
    z.object({ documentId: name }),
  ),
  list_tailored_resumes: tool("Lists the resumes that were tailored to a job.", none),
  open_job_tailoring: tool(
    "Shows the tailored resume of a job, with its changes and open items.",
    z.object({ jobId: name }),
  ),
  search_evidence_workspace: tool(
    "Searches the person's resume, evidence and answers for words.",
    z.object({ query: z.string().min(2).max(200) }),
  ),
  inspect_evidence_browser: tool("Looks at the screen and lists its controls with their ids.", none),
  browser_use_action: tool(
    "Uses one control of the screen. Inspect the screen first; each snapshot serves one action.",
    z.object({ snapshotId: name, targetId: name, action: text(40), value: text(1_200).optional() }),
  ),

  prepare_resume_preview: tool(
    "Writes a resume from the confirmed facts and shows it as a draft. Nothing is saved.",
    z.object({
      kind: z.enum(["ats_resume", "recruiter_resume"]).describe("For hiring software, or designed for people"),
      language: z.enum(["en", "de", "th"]).optional(),
    }),
  ),
  list_resume_templates: tool("Shows the designs for the draft.", none),
  inspect_resume_draft: tool(
    "Reads the draft: its sections, and its text fields with their paths.",
    z.object({ offset: from, limit: atMost(100) }),
  ),
  select_resume_template: tool("Puts the draft into a design.", z.object({ templateId: name })),
  edit_resume_draft: tool("Replaces the text of one field.", z.object({ path, text: text(1_200).optional() })),
  remove_resume_text: tool("Removes a line or an item, or empties a field.", z.object({ path })),
  generate_resume_text: tool(
    "Writes a field, or the selected words in it, from the confirmed facts.",
    z.object({ path, selectedText: text(800).optional(), instruction: text(600).optional() }),
  ),
  rewrite_resume_section: tool(
    "Writes a whole section again from the confirmed facts.",
    z.object({ sectionIndex, instruction: text(500).optional() }),
  ),
  assist_resume_text: tool(
    "Rewrites a field without new facts.",
    z.object({
      op: z.enum(["rewrite", "shorter", "stronger", "plainer", "fix"]).optional(),
      path: path.optional(),
      selectedText: text(600).optional(),
      instruction: text(400).optional(),
    }),
  ),
  set_resume_spacing: tool(
    "Sets the page margin (8 to 28 mm), the gap between sections (0 to 14 mm) or the line height (1 to 1.8).",
    z.object({ setting: z.enum(["pageMargin", "sectionGap", "lineHeight"]), value: z.number() }),
  ),
  delete_resume_section: tool("Removes a section.", z.object({ sectionIndex })),
  undo_resume_change: tool("Takes the last change of the draft back.", none),
  redo_resume_change: tool("Makes the change again that was taken back.", none),
  restore_original_resume: tool("Puts the draft back to how it was first.", none),
  open_resume_player: tool("Shows the draft.", none),
  close_resume_player: tool("Hides the draft and keeps it.", none),
  close_resume_template_dialog: tool("Closes the choice of designs.", none),
  download_resume_pdf: tool("Gives the person the draft as a PDF file.", none),
  request_resume_save: tool("Asks the person to approve the draft. Only their press saves it.", none),

  prepare_user_email_draft: tool(
    "Prepares an email to the person's own address. Only their press sends it.",
    z.object({ subject: text(160).optional(), body: z.string().min(1).max(6_000) }),
  ),
  request_screen_assistance: tool(
    "Carries out a task on the screen step by step, while the person watches.",
    z.object({ task: text(800).optional() }),
  ),

  save_answer: {
    ...tool(
      "Saves an answer in the person's own words. Under the key noted it saves what they told beside the questions.",
      z.object({
        key: questionKey,
        answer: text(3_000).optional(),
        employer: text(300).optional().describe("Of whom it tells, under the key noted"),
      }),
    ),
    needsYes: true,
  },
  set_decision: {
    ...tool(
      "Settles a question without an answer: ignored takes out what is saved.",
      z.object({ key: questionKey, decision: z.enum(["auto", "provided", "ignored"]).optional() }),
    ),
    needsYes: true,
  },
} satisfies Record<string, Tool>;

/**
 * Follows the keys of the table, so a tool that is added or renamed there changes this type with
 * it.
 */
export type ToolName = keyof typeof TOOLS;

/**
 * The input side of the schema: what a caller passes in before anything is parsed, with optional
 * fields left optional.
 */
export type ToolArguments<Name extends ToolName> = z.input<(typeof TOOLS)[Name]["arguments"]>;

/**
 * Looks at the table's own keys. The "in" operator would also accept inherited names such as
 * "toString", and the lookup after it would then yield something that is no tool.
 */
export const isTool = (name: string): name is ToolName => Object.hasOwn(TOOLS, name);

/** What a language model can use by itself. */
export const isOffered = (name: string, inMeeting: boolean): name is ToolName => {
  // A name that is not in the table is treated as one that needs a yes, so it comes out as not
  // offered. Partial lets the flags be read from entries that do not carry them.
  const { onlyInCalls, needsYes }: Partial<Tool> = isTool(name) ? TOOLS[name] : { needsYes: true };
  // save_answer is refused everywhere, end_call is offered in a call but not in a meeting, and
  // open_documents in both. A true also proves that the name is a key of the table.
  return !needsYes && !(inMeeting && onlyInCalls);
};

/** "value" where any text will do, else what may stand there. */
function written({ enum: choices, type }: { enum?: string[] | undefined; type?: string | undefined }): string {
  // The blank in front parts the choices from the field's name: "page
  // matches|jobs|contact|generator".
  if (choices) return ` ${choices.join("|")}`;
  // Whole numbers and fractions read the same here. Text gets no mark at all, which keeps the
  // commonest kind of field short.
  return type === "integer" || type === "number" ? " number" : "";
}

/**
 * Picks out of a JSON schema the little that a line needs and drops the rest, such as lengths and
 * descriptions. A schema without a required field has no "required" list, hence the empty default.
 */
const parameters = z.object({
  properties: z.record(z.string(), z.object({ enum: z.array(z.string()).optional(), type: z.string().optional() })),
  required: z.array(z.string()).default([]),
});

/** The tools as a language model gets them, a line each: "save_answer(key, answer?): Saves …" */
export function toolLines(inMeeting: boolean): string {
  return Object.entries<Tool>(TOOLS)
    .filter(([name]) => isOffered(name, inMeeting))
    .map(([name, { description, arguments: args }]) => {
      // The input form describes what a caller has to send, which is the same side that
      // ToolArguments types.
      const { properties, required } = parameters.parse(z.toJSONSchema(args, { io: "input" }));
      // Paging is for the page's own scripts.
      const named = Object.entries(properties).filter(([field]) => !/(?:offset|limit)$/i.test(field));
      // Gives "open_page(page matches|jobs|contact|generator, search?)": a question mark for a
      // field that may be missing, then what may stand there. A tool with nothing but paging
      // fields, such as read_confirmed_evidence, ends up with empty brackets.
      const fields = named.map(([field, value]) => `${field}${required.includes(field) ? "" : "?"}${written(value)}`);
      return `${name}(${fields.join(", ")}): ${description}`;
    })
    .join("\n");
}
