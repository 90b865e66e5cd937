/*
 * Holds the rules that grade a résumé and runs them. measure adds shared counts to a reading;
 * judge then hands that one object to each rule that applies and gets back a status, a detail and
 * a fix. Five rules need a layout and come first, ten work without one. Rules do not see each
 * other's results; where two would report the same gap, sameAs carries the id of the check that
 * owns the fault. The weights add up to 100 with a layout and to 65 without.
 */
import type { AtsCheckItem, AtsLayout, AtsSectionKey } from "../contract/ats";
import { isBullet, isQuantified } from "../text/deeds";
import { atsNorm, atsWords } from "../text/plain";
import { oneOrMany, s } from "../text/plural";
import { mayOpenWithDeed, opensWithDeed } from "./deeds";
import { SECTION_NAMES } from "./headings";
import { tellsYears } from "./range-style";
import type { Reading } from "./reading";
import { firstPersonWords, genericPhrases } from "./wording";

/** A reading with the counts that several checks and the statistics share. */
interface Measured extends Reading {
  /**
   * Taken from the layout, or estimated from the words when there is none.
   */
  pages: number;
  quantified: number;
  /**
   * Never more than likelyActions, because mayOpenWithDeed accepts whatever opensWithDeed does.
   */
  actionLines: number;
  /** Of the lines that may open with an action, for all that we can tell; and of those that surely do not. */
  likelyActions: number;
  otherLines: number;
  /**
   * Counted over the whole experience section, even when the other counts look only at the lines
   * told about jobs.
   */
  bullets: number;
}

/**
 * Serves the estimate alone: 600 words make 1 page, 700 make 2, and fewer than 225 still make 1.
 */
const WORDS_A_PAGE = 450;

/**
 * Without an experience section, or with an empty one, all lines stand in for it. Once jobs were
 * recognised, only their deeds are counted, so that employers and dates do not weigh as lines that
 * fail to name an action.
 */
export function measure(reading: Reading): Measured {
  const { lines, layout, words, sections, jobs, deeds } = reading;
  const experience = sections.experience?.length ? sections.experience : lines;
  const told = jobs.length ? deeds : experience;
  const likelyActions = told.filter(mayOpenWithDeed).length;
  return {
    ...reading,
    pages: layout ? layout.pages : Math.max(1, Math.round(words / WORDS_A_PAGE)),
    quantified: told.filter(isQuantified).length,
    actionLines: told.filter(opensWithDeed).length,
    likelyActions,
    otherLines: told.length - likelyActions,
    bullets: experience.filter(isBullet).length,
  };
}

type Verdict = Pick<AtsCheckItem, "status" | "detail" | "sameAs">;

/**
 * Judged is what a rule may rely on: layout rules ask for a layout that is not null, the others
 * take any measured résumé. A fix that is a function can suit its advice to what was found.
 */
interface Rule<Judged> extends Pick<AtsCheckItem, "id" | "group" | "weight" | "label"> {
  judge: (resume: Judged) => Verdict;
  fix: string | ((resume: Judged) => string);
}

const verdict = (status: Verdict["status"], detail: string): Verdict => ({ status, detail });

/**
 * In characters for the whole document, not for each page.
 */
const TEXT_OF_A_SCAN = 300;

/** Only a PDF has a layout to judge; for plain text these are left out, never guessed. */
const LAYOUT_RULES: Rule<Measured & { layout: AtsLayout }>[] = [
  {
    id: "text_layer",
    group: "readable",
    weight: 15,
    label: "Text a system can read",
    // A character count of 0 falls back to the length of the raw text. This test comes before the
    // one for empty pages, so a nearly empty document fails even if no page was counted as empty.
    judge: ({ layout: { chars, pages, emptyPages }, raw, words }) => {
      if ((chars || raw.length) < TEXT_OF_A_SCAN) {
        return verdict(
          "fail",
          "Almost no selectable text was found — this looks like a scan or an image. An ATS reads text, not pictures, so it would see an empty resume.",
        );
      }
      // Some empty pages warn; only when no page is left with text does the check fail.
      if (emptyPages) {
        return verdict(
          emptyPages >= pages ? "fail" : "warn",
          `${emptyPages} of ${pages} pages ${oneOrMany(emptyPages, "holds", "hold")} no readable text.`,
        );
      }
      return verdict("pass", `${words} words read from ${pages} page${s(pages)}.`);
    },
    fix: "Export the resume from Word, Google Docs or a resume builder as a PDF with real text. Don't scan or photograph it.",
  },
  {
    id: "columns",
    group: "readable",
    weight: 8,
    label: "One column",
    // Half of the pages, rounded up, make a fail: 2 of 3, but also 1 of 1 and 1 of 2. A single
    // such page in a document of three only warns.
    judge: ({ layout: { columnPages, pages } }) =>
      columnPages
        ? verdict(
            columnPages >= Math.ceil(pages / 2) ? "fail" : "warn",
            `Two columns or a sidebar on ${columnPages} of ${pages} page${s(pages)}. Many systems read across both columns line by line, which mixes your sections together.`,
          )
        : verdict("pass", "The text runs in a single column, so it is read in the right order."),
    fix: "For online applications, use a single-column layout. Keep the two-column design for sending to people directly.",
  },
  {
    id: "tables",
    group: "readable",
    weight: 4,
    label: "No tables for content",
    // Seven such lines still pass, and however many there are, this never gets worse than a
    // warning.
    judge: ({ layout: { tableLines } }) =>
      tableLines >= 8
        ? verdict(
            "warn",
            `${tableLines} lines are laid out like a table with three or more cells. Table cells are often read in the wrong order or skipped.`,
          )
        : verdict("pass", "No table-like layouts found."),
    fix: "Write skills and experience as plain lines or bullets instead of table cells.",
  },
  {
    id: "header_footer",
    group: "readable",
    weight: 4,
    label: "Contact details in the page body",
    judge: ({ contactOnlyAtEdges }) =>
      contactOnlyAtEdges
        ? verdict(
            "fail",
            "Your email or phone sits only in the page header or footer. Many systems ignore headers and footers, so they find no way to reach you.",
          )
        : verdict("pass", "Contact details are in the main text."),
    fix: "Move your name, email and phone into the first lines of the page itself, not the header or footer area.",
  },
  {
    id: "glyphs",
    group: "readable",
    weight: 4,
    label: "No icons or unreadable characters",
    // Damaged Thai is looked at first and fails by itself, since it spoils words and not just
    // decoration. Otherwise private glyphs and icon fonts are added up: 5 warn, 6 fail.
    judge: ({ layout: { privateGlyphs, iconFonts }, damagedThai }) => {
      const count = privateGlyphs + iconFonts;
      if (damagedThai) {
        return verdict(
          "fail",
          `Thai words come out damaged when the text is extracted, for example “${damagedThai}”. The page looks right, but a system files and searches the damaged words.`,
        );
      }
      return count
        ? verdict(
            count > 5 ? "fail" : "warn",
            `${count} icon or symbol character${s(count)} that ${oneOrMany(count, "comes", "come")} out as boxes or garbage when the text is extracted (phone and email icons, skill bars, custom bullets).`,
          )
        : verdict("pass", "No icon fonts or unreadable symbols found.");
    },
    // Chosen by the same field as the verdict, so the advice fits the fault that was named.
    fix: ({ damagedThai }) =>
      damagedThai
        ? "Make the PDF anew with another Thai font or another program. Then copy a line out of it and see whether it reads right."
        : 'Replace icons with words ("Email:", "Phone:") and use standard bullets (•).',
  },
];

/**
 * The details name missing sections in this order. Other sections, such as languages, can be
 * absent without a fault here.
 */
const NEEDED_SECTIONS: AtsSectionKey[] = ["experience", "education", "skills"];

const namesOf = (keys: readonly AtsSectionKey[]) => keys.map((key) => SECTION_NAMES[key]).join(", ");

/** A sentence of so many words is no name, job title or address. */
const SHORTEST_SUMMARY_WORDS = 8;

const RULES: Rule<Measured>[] = [
  {
    id: "email",
    group: "structure",
    weight: 5,
    label: "Email address",
    judge: ({ email }) =>
      email ? verdict("pass", `Found ${email}.`) : verdict("fail", "No email address was found in the text."),
    fix: "Add your email address near your name at the top.",
  },
  {
    id: "phone",
    group: "structure",
    weight: 3,
    label: "Phone number",
    judge: ({ phone }) =>
      phone ? verdict("pass", "A phone number was found.") : verdict("warn", "No phone number was found."),
    fix: "Add a phone number with the country code, for example +49 151 1234 5678.",
  },
  {
    id: "sections",
    group: "structure",
    weight: 10,
    label: "Standard section headings",
    // found and headed differ: a section can have its heading and still not be among those found.
    // unfiled holds the needed sections that were not found, missing those of them without a
    // heading. The status goes by unfiled, the wording by missing.
    judge: ({ found, headed }) => {
      const unfiled = NEEDED_SECTIONS.filter((key) => !found.includes(key));
      const missing = unfiled.filter((key) => !headed.has(key));
      if (!unfiled.length) return verdict("pass", `Found ${namesOf(found)}.`);
      // If skills alone lacks a heading, the fault belongs to the skills check. If education lacks
      // one too, this is false and the spread below adds nothing, so the fault stays here. If each
      // unfiled section has a heading, the order of reading is to blame, which is the matter of
      // the columns check.
      const sameAs = missing.length ? missing.every((key) => key === "skills") && "skills" : "columns";
      return {
        ...(sameAs && { sameAs }),
        status: unfiled.length > 1 ? "fail" : "warn",
        detail: missing.length
          ? `No heading found for ${namesOf(missing)}. A system files text by its heading; an unusual one ("My journey", "What I bring") leaves the content unfiled.`
          : `A heading for ${namesOf(unfiled)} is there, but in the order in which a system reads, other text follows it.`,
      };
    },
    fix: "Use plain headings: Experience, Education, Skills. On their own line, without decoration.",
  },
  {
    id: "dates",
    group: "structure",
    weight: 8,
    label: "Dates a system can calculate with",
    // Fewer than two ranges fail either way; whether the text tells years only chooses the
    // explanation.
    judge: ({ ranges: { count, yearOnly, formats }, raw }) => {
      if (count < 2) {
        return verdict(
          "fail",
          tellsYears(raw)
            ? 'Your resume has dates, but hardly any start and end on one line (like "03/2021 – Present"), so a system may not work out how long you did what.'
            : 'Fewer than two date ranges (like "03/2021 – Present") were found, so the system cannot work out how long you did what.',
        );
      }
      // More than half is needed: 2 of 3 warns, 2 of 4 does not. It comes before the formats, so
      // ranges that agree in giving only years are not praised as consistent.
      if (yearOnly > count / 2) {
        return verdict(
          "warn",
          `${count} date ranges, most with years only. Years alone make a one-month job look like a year.`,
        );
      }
      // Two formats still pass, but the detail does not call them consistent; from three on it is
      // a warning.
      if (formats === 2) return verdict("pass", `${count} date ranges found.`);
      return formats > 2
        ? verdict("warn", `${count} date ranges written in ${formats} different formats.`)
        : verdict("pass", `${count} date ranges in a consistent format.`);
    },
    fix: 'Give every position a start and end as month and year, in one format: "03/2021 – Present" or "Mar 2021 – Present".',
  },
  {
    id: "length",
    group: "structure",
    weight: 4,
    label: "A length that gets read",
    // From 300 to 1,100 words on up to 3 pages pass, below 180 or above 1,700 words or beyond 4
    // pages fail, and what lies between warns, such as 250 words. An estimated page count never
    // tips the verdict, as 1,100 words come to 2 pages and 1,700 to 4; for plain text it is not
    // shown either.
    judge: ({ words, pages, layout }) => {
      const detail = layout ? `${words} word${s(words)} on ${pages} page${s(pages)}.` : `${words} word${s(words)}.`;
      if (words < 180 || words > 1_700 || pages > 4) return verdict("fail", detail);
      return verdict(words >= 300 && words <= 1_100 && pages <= 3 ? "pass" : "warn", detail);
    },
    fix: ({ words }) =>
      words < 300
        ? "Describe your last two or three roles in more detail: what you did, for whom, and what changed."
        : "Shorten older roles to one or two lines. Two pages is enough for most careers.",
  },
  {
    id: "results",
    group: "content",
    weight: 10,
    label: "Results with numbers",
    // One to three lines with a number warn, four are enough.
    judge: ({ quantified }) =>
      verdict(
        quantified >= 4 ? "pass" : quantified ? "warn" : "fail",
        `${quantified} line${s(quantified)} in your experience ${oneOrMany(quantified, "states", "state")} a number: a percentage, an amount, a team size or a count.`,
      ),
    fix: "Where it is true, say how much: time saved, revenue, team size, number of clients, percentage improved.",
  },
  {
    id: "actions",
    group: "content",
    weight: 8,
    label: "Lines that start with what you did",
    // The status rests on the likely actions, so a verb that cannot be recognised for certain does
    // not cost points. Five bullets lift a fail to a warning even if hardly any line seems to open
    // with a verb.
    judge: ({ actionLines, likelyActions, otherLines, bullets }) => {
      const status = likelyActions >= 5 ? "pass" : likelyActions >= 2 || bullets >= 5 ? "warn" : "fail";
      // Equal counts mean that no line is in doubt, and only then is a number stated. Otherwise
      // the wording stays general: with 3 sure and 5 likely actions, neither figure could be given
      // as fact.
      if (actionLines === likelyActions) {
        return verdict(
          status,
          `${actionLines} experience line${s(actionLines)} ${oneOrMany(actionLines, "starts", "start")} with an action verb${bullets ? `; ${bullets} ${oneOrMany(bullets, "is a bullet", "are bullets")}` : ""}.`,
        );
      }
      if (otherLines) return verdict(status, "Not every line of your experience starts with an action verb.");
      return status === "pass"
        ? verdict(status, "The lines of your experience start with what you did.")
        : verdict(status, "Few lines of your experience say what you did.");
    },
    fix: 'Start lines with the action ("Built", "Reduced", "Led") instead of "Responsible for".',
  },
  {
    id: "summary",
    group: "content",
    weight: 5,
    label: "A short summary for the role you want",
    // A summary heading also counts when the section was not found, provided that the career holds
    // summary text.
    judge: ({ found, headed, sections, career }) => {
      if (found.includes("summary") || (headed.has("summary") && career.summary.length))
        return verdict("pass", "A summary section was found.");
      // The closing full stop and the length together tell a sentence from the name and address
      // lines in the header.
      return sections.header.some((line) => line.endsWith(".") && atsWords(line).length >= SHORTEST_SUMMARY_WORDS)
        ? verdict("warn", "There is text at the top, but no heading marks it as a summary.")
        : verdict("fail", "No summary was found.");
    },
    fix: 'Open with two or three lines under the heading "Summary" that name the role you want and why you fit it.',
  },
  {
    id: "skills",
    group: "content",
    weight: 7,
    label: "A skills list with the exact terms",
    judge: ({ found, headed, skillItems: { length } }) => {
      const status = length >= 8 ? "pass" : length >= 3 ? "warn" : "fail";
      // Under a heading, no items can mean two things: the section was found, so its text is
      // sentences, or it was not, so its text went elsewhere.
      if (headed.has("skills")) {
        return verdict(
          status,
          length
            ? `${length} skill${s(length)} listed under the skills heading.`
            : found.includes("skills")
              ? "Your skills stand in whole sentences, and a system looks for single terms."
              : "Other text follows your skills heading, so keyword searches on skills can miss you.",
        );
      }
      // The counterpart of the rule for sections. It points there only if another needed section
      // is missing too, while that one points here only if none is, so the two never point at each
      // other.
      const lacksMore = NEEDED_SECTIONS.some((key) => key !== "skills" && !found.includes(key) && !headed.has(key));
      return {
        ...verdict(status, "No skills section, so keyword searches on skills can miss you."),
        ...(lacksMore && { sameAs: "sections" }),
      };
    },
    // A heading without any items gets the second advice as well, since there is no list yet to
    // add to.
    fix: ({ headed, skillItems }) =>
      headed.has("skills") && skillItems.length
        ? "Add the skills that you have and that job ads for your work name."
        : 'List your skills under a "Skills" heading, separated by commas, using the same terms job ads use.',
  },
  {
    id: "voice",
    group: "content",
    weight: 5,
    label: "Specific wording",
    // Six first-person words or two phrases warn, twelve or four fail. A single phrase is quoted
    // although the check passes, and at most four are listed.
    judge: ({ raw }) => {
      const text = atsNorm(raw);
      const persons = firstPersonWords(text);
      const phrases = genericPhrases(text);
      const found = [
        persons >= 6 && `"I" or "my" ${persons} times`,
        phrases.length > 0 && `generic phrases: ${phrases.slice(0, 4).join(", ")}`,
      ].filter(Boolean);
      const detail = found.join("; ") || "No generic phrases or first-person filler found.";
      if (persons >= 12 || phrases.length >= 4) return verdict("fail", detail);
      return verdict(persons < 6 && phrases.length < 2 ? "pass" : "warn", detail);
    },
    fix: 'Replace phrases like "team player" with one example that shows it, and drop "I" at the start of lines.',
  },
];

/** The checks that apply, in their fixed order. */
export function judge(resume: Measured): AtsCheckItem[] {
  // layout is put in again because testing the variable does not narrow the type of resume.layout,
  // and the layout rules must not meet null.
  const { layout } = resume;
  return [
    ...(layout ? LAYOUT_RULES.map((rule) => applied(rule, { ...resume, layout })) : []),
    ...RULES.map((rule) => applied(rule, resume)),
  ];
}

/**
 * The fix is worked out for a check that passes too, so a fix function has to cope with any résumé
 * and not just a faulty one.
 */
function applied<Judged>({ id, group, weight, label, judge, fix }: Rule<Judged>, resume: Judged): AtsCheckItem {
  return { id, group, weight, label, ...judge(resume), fix: typeof fix === "string" ? fix : fix(resume) };
}
