// The writer of résumés. It selects, orders and tidies; it adds no claim.

import { CREDIT } from "../../ats/grades";
import type { ResumeKind } from "../../contract/deliverable";
import type { TemplateSpec } from "../../contract/design";
import type { ResumeDoc, ResumeTheme } from "../../contract/resume";
import { type Facts, statementsOf } from "../../evidence/facts";
import { isWantedJob } from "../../evidence/objective";
import { RT_CATALOG } from "../../pages/catalogue/catalogue";
import { capitalised } from "../../wording/rule";
import { factsIn } from "../career";
import { estimateOf, scoreOf } from "../improve/estimate";
import { answersIn, coverageOf, inOneVoice, isTyped, linesOf } from "../lines";
import { skillListsIn } from "../listed-skills";
import { neverWorse } from "../never-worse";
import { Pen, type WritingOptions } from "../pen";
import type { Written } from "../written";
import { resumeTitle } from "./headings";
import { Ledger } from "./ledger";
import { qualityOf } from "./quality";
import { type Desk, sectionsOf } from "./sections";
import { writeSummary } from "./summary";
import { textsOfDoc, withDoc } from "./texts";

export interface ResumeOptions extends WritingOptions {
  kind: ResumeKind;
  /** Of a designed résumé. */
  look?: Look;
  /** What a document is worth, where more counts than our own check of it. */
  scoreOf?: (doc: ResumeDoc) => number;
}

/** What the writer does to the person's words. It is undone where it costs points. */
const REWORDED = ["lines"] as const;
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

/** Everything that the parts of one résumé are written from. */
function openDesk(given: Facts, options: ResumeOptions, left: readonly Reworded[], typedWithoutI: boolean): Desk {
  const { kind, language, today } = options;
  const facts = factsIn(given, language);
  const { roles } = facts;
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
  ledger.restsOn(skillListsIn(given.summary));
  const telling = { today, asWritten: left.includes("lines"), typedWithoutI };
  const lines = inOneVoice(
    new Map(roles.map((role) => [role, linesOf(role, facts.language, telling)])),
    facts.language,
  );
  return { facts, pen, ledger, lines, today, isAts: kind === "ats_resume" };
}

export function writeResume(facts: Facts, options: ResumeOptions): Written<ResumeKind> {
  const write = (typedWithoutI: boolean) =>
    neverWorse(
      REWORDED,
      (left) => draftOf(openDesk(facts, options, left, typedWithoutI), options),
      ({ doc }) => (options.scoreOf ?? scoreOf)(doc),
    );
  const draft = write(false);
  return finished(speaksTooMuchOfI(draft) ? lessOfI(draft, write(true)) : draft, options);
}

const voiceOf = ({ doc }: Draft) => estimateOf(doc)("voice");

/** What somebody typed stands as they typed it, until so many of its lines say "I" that the check takes it for filler. */
const speaksTooMuchOfI = (draft: Draft) =>
  draft.desk.facts.roles.some(({ statements }) => statements.some(isTyped)) && voiceOf(draft) < CREDIT.pass;

const lessOfI = (draft: Draft, other: Draft) => (voiceOf(other) > voiceOf(draft) ? other : draft);

/**
 * What somebody calls themselves, or the job that they say they want. Who has no line under their name gets none: the post
 * that they hold may be the one they want to leave.
 */
function headlineOf({ person: { headline }, roles, summary, language }: Facts, options: ResumeOptions): string {
  const isForAnyJob = options.kind !== "tailored_resume" && options.language === language;
  const wanted = isForAnyJob ? summary.map(({ claim }) => claim).filter(isWantedJob) : [];
  const further = wanted.flatMap((claim) => {
    const [, job = claim] = claim.split(": ");
    // "Position wanted: Dispatcher" below "Dispatcher" says nothing new, and who has been one may be called so.
    if (headline?.includes(job)) return [];
    return roles.some(({ title }) => title === job) ? job : claim;
  });
  return capitalised([headline ?? "", ...further].filter(Boolean).join(" | "));
}

interface Draft {
  desk: Desk;
  doc: ResumeDoc;
}

function draftOf(desk: Desk, options: ResumeOptions): Draft {
  const { language, look = {} } = options;
  const { facts, pen, isAts } = desk;
  const { person, target } = facts;

  const footnote = target.resumeWorkFootnote === "yes" ? target.resumeWorkFootnoteText?.trim() : "";
  const doc: ResumeDoc = {
    variant: isAts ? "ats" : "recruiter",
    language,
    identity: {
      name: person.name,
      headline: pen.cased(pen.label(headlineOf(facts, options))),
      photo: isAts ? null : (look.photo ?? null),
    },
    // Thai has no capitals, and their wider spacing tears its words apart.
    theme: { ...(isAts ? ATS_THEME : DESIGNED_THEME), headingUppercase: language !== "th" },
    ...(footnote && {
      footer: { show: true, left: pen.label(footnote), center: "", right: "", workModelNote: true },
    }),
    sections: sectionsOf(desk, writeSummary(desk)),
    template: isAts ? null : (look.template ?? look.original ?? FIRST_DESIGN),
    ...(!isAts && look.original && { templateOriginal: look.original }),
  };
  return { desk, doc };
}

function finished({ desk, doc }: Draft, { kind, language }: ResumeOptions): Written<ResumeKind> {
  const { facts, pen, ledger } = desk;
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
    title: resumeTitle(facts.person.name, kind, language),
    ...withDoc({ claims: ledger.claims, answers, waiting: facts.waiting }, doc),
    evidence_ids: [...ledger.cardIds],
    quality: qualityOf(desk, text),
    blocked: pen.blocked,
    change_log: pen.withWorded(ledger.changes),
  };
}
