// The writer of résumés. It selects, orders and tidies; it adds no claim.
import type { ResumeKind } from "../../contract/deliverable";
import type { TemplateSpec } from "../../contract/design";
import type { ResumeDoc, ResumeTheme } from "../../contract/resume";
import { isJob } from "../../evidence/career";
import { type Facts, statementsOf } from "../../evidence/facts";
import { RT_CATALOG } from "../../pages/catalogue/catalogue";
import { titleWithoutCapitals, withoutCapitals } from "../../reading/words/capitals";
import { lettersOf } from "../../text/words";
import { reasonFor } from "../../wording/reasons";
import { capitalised } from "../../wording/rule";
import { factsIn } from "../career";
import { scoreOf } from "../improve/estimate";
import { answersIn, coverageOf, linesOf } from "../lines";
import { neverWorse } from "../never-worse";
import { Pen, type WritingOptions } from "../pen";
import { asParagraph } from "../sentences";
import { isAboutThem, type Material, summaryOf } from "../summary/summary";
import type { Written } from "../written";
import { HEADINGS, resumeTitle } from "./headings";
import { Ledger } from "./ledger";
import { qualityOf } from "./quality";
import { type Desk, sectionsOf } from "./sections";
import { textsOfDoc, withDoc } from "./texts";

export interface ResumeOptions extends WritingOptions {
  kind: ResumeKind;
  /** Terms whose lines and skills come first, such as a posting's. Those of the target role when left out. */
  emphasis?: readonly string[];
  /** The role that the summary names as the person's aim. Their first target role when left out. */
  aim?: string;
  /** Of a designed résumé. */
  look?: Look;
  /** What a document is worth, where more counts than our own check of it. */
  scoreOf?: (doc: ResumeDoc) => number;
}

/** What the writer does to the person's words. Each is undone where it costs points. */
const REWORDED = ["lines", "summary"] as const;
type Reworded = (typeof REWORDED)[number];

export interface Look {
  template?: TemplateSpec | null | undefined;
  /** The design read from the person's upload; worn when no other is chosen. */
  original?: TemplateSpec | null | undefined;
  photo?: string | null | undefined;
}

const ATS_THEME: ResumeTheme = {
  layout: "single",
  headingRule: "underline",
  photoPosition: "none",
};
const DESIGNED_THEME: ResumeTheme = { ...ATS_THEME, accent: "#1f3a5f", muted: "#55606e", photoPosition: "header" };
/** For who brought no design and chose none: one column, at home in any trade. */
const FIRST_DESIGN = RT_CATALOG.find(({ id }) => id === "chancery") ?? null;

/** The sentences that were confirmed, as they are. */
function ownSummary({ facts }: Material, { pen, ledger }: Pick<Desk, "pen" | "ledger">): string {
  ledger.restsOn(facts.summary);
  return pen.sentence(asParagraph(facts.summary.map(({ claim }) => claim)), HEADINGS.summary[pen.language]);
}

/** In the person's language where a model translates it, else in the document's from what needs no translation. */
function writeSummary(material: Material, { pen, ledger }: Pick<Desk, "pen" | "ledger">): string {
  const { facts } = material;
  const where = HEADINGS.summary[pen.language];
  const own = summaryOf(material, facts.language);
  const worded = own.text && pen.reworded(own.text, where, "summary");
  const summary = worded || pen.language === facts.language ? own : summaryOf(material, pen.language);
  const claims = facts.summary.map(({ claim }) => claim);
  const original = claims.map((claim) => facts.mended?.get(claim)?.typed ?? claim).join(" ");
  const language = summary === own ? facts.language : pen.language;
  const holds = pen.passes(summary.text, where, { language, alsoTrue: summary.derived });
  const text = (holds && (worded || summary.text)) || pen.sentence(claims.filter(isAboutThem).join(" "), where);
  if (!text) return "";
  ledger.restsOn(holds ? summary.statements : facts.summary);
  ledger.claims.push({ text, source: "Your evidence" });
  if (lettersOf(text) === lettersOf(original)) return text;
  const slips = new Set(claims.flatMap((claim) => facts.mended?.get(claim)?.changes ?? []));
  const reason = [
    lettersOf(text) !== lettersOf(claims.join(" ")) && pen.notes.summary,
    reasonFor([...slips], pen.reader),
    worded && (pen.language === facts.language ? pen.notes.worded : pen.notes.translated),
  ]
    .filter(Boolean)
    .join(" ");
  const plain = worded ? summaryOf(material, pen.language).text : "";
  ledger.changes.push({
    original,
    new: text,
    reason,
    source: "Your evidence",
    approvalRequired: true,
    ...(plain && { plain }),
  });
  return text;
}

/** Everything that the parts of one résumé are written from. */
function openDesk(given: Facts, options: ResumeOptions, left: readonly Reworded[]): { desk: Desk; material: Material } {
  const { kind, language, today } = options;
  const facts = factsIn(given, language);
  const { roles, target } = facts;
  const { emphasis = facts.targetTerms, aim = target.roles?.split(/[,;|]/)[0]?.trim() ?? "" } = options;

  const pen = new Pen(facts, options);
  // Answers are typed as sentences, which says nothing on how the person ends the lines of a résumé.
  const claims = roles
    .flatMap(({ statements }) => statements)
    .flatMap(({ claim, source }) => (source === "User answer" ? [] : claim));
  const ledger = new Ledger(
    pen,
    2 * claims.filter((claim) => claim.endsWith(".")).length > claims.length,
    facts.mended,
  );
  const telling = { today, asWritten: left.includes("lines") };
  const lines = new Map(roles.map((role) => [role, linesOf(role, facts.language, emphasis, telling)]));
  const desk: Desk = { facts, pen, ledger, lines, emphasis, today, isAts: kind === "ats_resume" };

  return { desk, material: { facts, lines, emphasis, aim, isTailored: kind === "tailored_resume", today } };
}

/** The summary that `writeResume` would put into the résumé, without the rest of it. */
export function summaryFor(facts: Facts, options: ResumeOptions): string {
  const { desk, material } = openDesk(facts, options, []);
  return writeSummary(material, desk);
}

export const writeResume = (facts: Facts, options: ResumeOptions): Written<ResumeKind> =>
  neverWorse(
    REWORDED,
    (left) => writeWith(facts, options, left),
    ({ content }) => (options.scoreOf ?? scoreOf)(content.doc),
  );

function writeWith(given: Facts, options: ResumeOptions, left: readonly Reworded[]): Written<ResumeKind> {
  const { kind, language, look = {} } = options;
  const { desk, material } = openDesk(given, options, left);
  const { facts, pen, ledger, isAts } = desk;
  const { person, roles, target } = facts;
  const isOwn = left.includes("summary") && language === facts.language;
  const summary = (isOwn ? ownSummary : writeSummary)(material, desk);

  const name = withoutCapitals(person.name);
  const headline = capitalised(titleWithoutCapitals(person.headline || (roles.find(isJob)?.title ?? "")));
  const footnote = target.resumeWorkFootnote === "yes" ? target.resumeWorkFootnoteText?.trim() : "";
  const doc: ResumeDoc = {
    variant: isAts ? "ats" : "recruiter",
    language,
    identity: { name, headline: pen.label(headline), photo: isAts ? null : (look.photo ?? null) },
    // Thai has no capitals, and their wider spacing tears its words apart.
    theme: { ...(isAts ? ATS_THEME : DESIGNED_THEME), headingUppercase: language !== "th" },
    ...(footnote && {
      footer: { show: true, left: pen.label(footnote), center: "", right: "", workModelNote: true },
    }),
    sections: sectionsOf(desk, summary),
    template: isAts ? null : (look.template ?? look.original ?? FIRST_DESIGN),
    ...(!isAts && look.original && { templateOriginal: look.original }),
  };

  const texts = textsOfDoc(doc);
  ledger.logMended(texts);
  const text = texts.join("\n");
  const [workedIn, isInText] = [ledger.lines.flatMap(answersIn), coverageOf(text)];
  const aboutLines = statementsOf(facts).flatMap(({ answers }) => answers);
  const answers = facts.answers
    .filter((one) => (aboutLines.includes(one) ? workedIn.includes(one) : isInText(one.answer)))
    .map(({ key, question, answer }) => ({ key, question, answer }));
  return {
    kind,
    language,
    title: resumeTitle(name, kind, language),
    ...withDoc({ claims: ledger.claims, answers, waiting: facts.waiting }, doc),
    evidence_ids: [...ledger.cardIds],
    quality: qualityOf(desk, text),
    blocked: pen.blocked,
    change_log: pen.withWorded(ledger.changes),
  };
}
