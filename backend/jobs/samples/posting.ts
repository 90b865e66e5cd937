/*
 * Turns a chosen opening into what a reader sees: the title, the text of the posting and the skill
 * tags. The text is put together from three sources: the role and area for the content, the
 * company for name, headings, bullet and layout, and the shared wording of the language for
 * standard sentences. Title and story must be settled beforehand, since writePosting reads the
 * story to decide how to begin and whether the first task is already used up. All choices are
 * drawn from the chance passed in, so the order of the draws affects the result.
 */
import type { Chance } from "../../../core/chance";
import type { Seniority } from "../../../core/contract/seniority";
import { skillName, skillOf } from "../../../core/trades/skills/vocabulary";
import { type Company, fill } from "./companies";
import type { SampleLanguage } from "./language";
import type { AreaText, Role, RoleArea, RoleText } from "./role";
import { WORDING } from "./wording";

/**
 * Everything decided about a job before its text is written. The area text and role text must be
 * in the company's language, because wording is looked up by that language and mixed with them.
 */
export interface Opening {
  company: Company;
  role: Role;
  area: RoleArea;
  areaText: AreaText;
  text: RoleText;
  /**
   * Must be a level that has a title in text; otherwise the title comes out empty.
   */
  level: Seniority;
  remote: boolean;
  /**
   * The three exclude each other, and offers, facts and pay depend on which one it is.
   */
  type: "Full-time" | "Part-time" | "Freelance";
  special: boolean;
  /**
   * The full title with area and gender note, as titleOf builds it. The first sentence does not
   * use it but takes the bare title from text.
   */
  title: string;
  /** The area's own first sentence; empty when the posting begins with its main task instead. */
  story: string;
}

/**
 * Years of experience to ask for, drawn from the list of the level. A repeated number comes up
 * more often: for Mid, 2 stands twice and 3 once. The 0 for Junior leads to the sentences for
 * beginners.
 */
const YEARS: Record<Seniority, readonly number[]> = {
  Junior: [0],
  Mid: [2, 2, 3],
  Senior: [4, 5, 5, 6],
  Staff: [7, 8],
  Lead: [5, 6, 8],
};

/** The posting as the company would write it: opening, tasks, needs, offers, how to apply. */
export function writePosting(opening: Opening, chance: Chance): string {
  const { company, role, text, areaText, level, story } = opening;
  const wording = WORDING[company.language];
  // Mid and Junior postings get none of the role's leading tasks.
  const senior = level === "Senior" || level === "Staff" || level === "Lead";
  // The area's tasks come first, so the main task taken below is one that belongs to this area and
  // not just to the trade. An area with two tasks, at a level below Senior, asks for five or six
  // in all.
  const allTasks = [
    ...areaText.tasks,
    ...(senior ? chance.some(text.leading, 2) : []),
    ...chance.some(text.tasks, chance.whole(3, 4)),
  ];
  // The default only matters when there are no tasks at all.
  const [mainTask = "", ...otherTasks] = allTasks;
  // Without a story, the first sentence is built around the main task, and the list further down
  // then leaves that task out. With a story, the list keeps all tasks. Both lines have to test the
  // same thing, or a task would appear twice or not at all.
  const first = story || firstSentence(opening, mainTask, chance);
  const tasks = story ? allTasks : otherTasks;
  const years = chance.one(YEARS[level]);
  // Zero years counts as false, so a Junior gets the sentence for untrained work or for beginners,
  // and any other level the one with a number in it.
  const experience = fill(
    chance.one(years ? wording.experience : role.untrained ? wording.untrained : wording.beginners),
    {
      n: String(years),
      field: text.field,
    },
  );
  // The role's own needs come first, then experience, then at most one sentence about languages.
  const needs = [...chance.some(text.needs, chance.whole(2, 3)), experience, ...languageNeeds(opening, chance)];
  // Freelancers get a sentence of their own in place of the company's offers, since those are for
  // employees. Part-time only adds a line and keeps them.
  const offers = [
    ...(opening.remote ? [chance.one(wording.remote)] : []),
    ...(opening.type === "Freelance" ? [chance.one(wording.freelance)] : company.offers),
    ...(opening.type === "Part-time" ? [chance.one(wording.partTime)] : []),
  ];
  // The promise is added to special postings only, in the same paragraph as the way to apply.
  const closing = [
    fill(chance.one(wording.closing), { contact: company.contact }),
    ...(opening.special ? [wording.promise] : []),
  ].join(" ");

  // One sentence with the company's name is enough to begin with.
  const about = first.includes(company.name) ? "" : company.about;

  // This layout has no bullets and returns early, so it neither shows the facts line nor takes the
  // draw for it.
  if (company.layout === "prose") {
    // English tasks begin with a verb and fit behind "You will": "Hold the Monday safety walk"
    // becomes "You will hold the Monday safety walk." In other languages that would not make a
    // sentence, so the empty string selects the heading with the tasks joined by semicolons.
    const toDo = company.language === "en" ? tasks.map((task) => `You will ${lowerFirst(task)}.`).join(" ") : "";
    const [tasksHeading] = company.headings;
    // The trim removes the space that is left over when the first sentence already names the
    // company and about is empty.
    return [
      `${first} ${about}`.trim(),
      toDo || `${tasksHeading}: ${tasks.join("; ")}.`,
      sentences(needs),
      sentences(offers),
      closing,
    ].join("\n\n");
  }
  const list = (heading: string, lines: readonly string[]) =>
    [heading, ...lines.map((line) => `${company.bullet} ${line}`)].join("\n");
  // Either part may be empty. The filter at the end drops empty parts, so they leave no gap
  // between paragraphs.
  const intro = company.layout === "company first" ? [about, first] : [first, about];
  // Only full-time jobs can have this line, and four in ten of them do.
  const facts = opening.type === "Full-time" && chance.happens(0.4) ? [chance.one(wording.facts)] : [];
  return [
    ...intro,
    list(company.headings[0], tasks),
    list(company.headings[1], needs),
    list(company.headings[2], offers),
    ...facts,
    closing,
  ]
    .filter(Boolean)
    .join("\n\n");
}

/**
 * Stands in for the area's story once that has been told. It draws one of the language's patterns
 * and fills in company, title and task. The task keeps its capital in German, where the task lines
 * open with nouns; elsewhere it continues a sentence and is lowered.
 */
function firstSentence({ company: { name, language }, text, level }: Opening, task: string, chance: Chance): string {
  const title = text.titles[level] ?? "";
  return fill(chance.one(WORDING[language].openings), {
    name,
    title: language === "de" ? `${title} (m/w/d)` : title,
    // "an HR Advisor", but "a UX Designer".
    a: /^(?:[AEIO]|H[RG])/.test(title) ? "an" : "a",
    task: language === "de" ? task : lowerFirst(task),
  });
}

/**
 * Returns no sentence or one. The tests on the role and the country come before the draw, so jobs
 * that cannot have such a need use up no chance.
 */
function languageNeeds({ company: { country, language }, role, remote }: Opening, chance: Chance): string[] {
  // Nobody cleans better for a certificate in German; what is needed stands among the role's own needs.
  if (role.untrained) return [];
  const { local, second } = WORDING[language];
  // Outside English the need is a second language, in six of ten postings, whether remote or not.
  if (language !== "en") return chance.happens(0.6) ? [chance.one(second)] : [];
  // An English posting may ask for the country's local language, but only where the country has
  // one set and the work is done on site.
  return country.local && !remote && chance.happens(0.7) ? [fill(chance.one(local), { local: country.local })] : [];
}

/**
 * Adds a full stop only where a line has no end mark yet, so fragments and whole sentences can
 * stand in one list.
 */
const sentences = (lines: readonly string[]) =>
  lines.map((line) => (/[.!?]$/.test(line) ? line : `${line}.`)).join(" ");

/**
 * Touches the first character only, so names later in the line keep their capitals. An empty text
 * stays empty.
 */
const lowerFirst = (text: string) => text.charAt(0).toLowerCase() + text.slice(1);

/**
 * Joins the level's title with the area's name. jobs.ts also uses the result to tell a company's
 * openings apart, so two areas of one role count as different jobs only if their names show up
 * here.
 */
export function titleOf({
  company,
  text,
  areaText,
  level,
}: Pick<Opening, "company" | "text" | "areaText" | "level">): string {
  const title = text.titles[level] ?? "";
  const { name } = areaText;
  // The note on gender belongs to German postings alone, and its letters come in another order in
  // Austria.
  const gender = company.language === "de" ? (company.country.name === "Austria" ? " (w/m/d)" : " (m/w/d)") : "";
  // An area without a name adds nothing, and one whose name the title already contains would only
  // repeat it.
  if (!name || title.includes(name)) return title + gender;
  if (company.language === "th") return `${title} (${name})`;
  // The company's areaStyle picks the form, so all its postings look alike. For Bauleiter and
  // Wohnungsbau, style 0 gives "Bauleiter (m/w/d) Wohnungsbau", 1 gives "Bauleiter Wohnungsbau
  // (m/w/d)" and 2 gives "Bauleiter (m/w/d) – Wohnungsbau".
  if (company.language === "de")
    return (
      [`${title}${gender} ${name}`, `${title} ${name}${gender}`, `${title}${gender} – ${name}`][company.areaStyle] ??
      title
    );
  // For Site Manager and Roads the styles 0 to 2 give "Site Manager, Roads", "Site Manager
  // (Roads)" and "Site Manager - Roads".
  return [`${title}, ${name}`, `${title} (${name})`, `${title} - ${name}`][company.areaStyle] ?? title;
}

/** The skills as tags, in the posting's language. */
export function skillTags({ role, area, company }: Opening, chance: Chance): string[] {
  // The area's skills are always in and stand first. The set removes repeats: bricklaying is
  // listed for the role and for its areas, and shows up once even when drawn again, which leaves
  // one tag fewer. This has to happen before translation, while the names are still the shared
  // ones.
  const names = new Set([...area.skills, ...chance.some(role.skills, chance.whole(3, 5))]);
  return [...names].map((name) => localName(name, company.language));
}

/**
 * Only German and Thai names are looked up. For the other languages, and for a name the vocabulary
 * does not find, the name stays as it is.
 */
function localName(name: string, language: SampleLanguage): string {
  const skill = skillOf(name);
  return skill && (language === "de" || language === "th") ? skillName(skill, language) : name;
}
