// Slips in the person's sentences are set right before anything is written from them, so that the rules know the words.
import { entriesOf, type FactEntry, type Facts, type Mended, type Statement, statementsOf } from "../evidence/facts";
import { partsOf } from "../evidence/statement-parts";
import { atsNorm } from "../text/plain";
import { lettersOf } from "../text/words";
import { skillOf } from "../trades/skills/vocabulary";
import { type Proofreader, proofread, slipsIn } from "../wording/proofread";
import { languageOf } from "../wording/tidy";
import { withoutHead } from "./heads-told-twice";

/** What was read from the claim stands at the start of these; an answer may follow. */
const PARTS = ["context", "role", "scale", "result", "metric"] as const;

/** Of a part, what the person told beyond the claim. */
const toldIn = (statement: Statement, part: (typeof PARTS)[number], read: string) =>
  `${statement[part]} `.startsWith(`${read} `) ? statement[part].slice(read.length) : statement[part];

/**
 * Names, titles and employers stay as they are: a word that no dictionary has may be one. A skill is mended only into
 * one that is known. What lies beyond the first `mostLetters` of the sentences is not looked at.
 */
export async function proofreadFacts(
  facts: Facts,
  proofreader: Proofreader | null,
  mostLetters: number,
): Promise<Facts> {
  const { person, skills, certificates, sections } = facts;
  const names = [...facts.roles, ...facts.education, ...sections.flatMap(({ entries }) => entries)];
  const elsewhere = [
    person.name,
    person.place,
    ...names.flatMap(({ title, organisation, place }) => [title, organisation, place]),
    ...skills.map(({ name }) => name),
    ...certificates,
  ].join("\n");

  const statements = statementsOf(facts);
  const reads = new Map(statements.map((statement) => [statement, partsOf(statement.claim)]));
  const texts = new Set([
    ...statements.flatMap((statement) => [
      statement.isTyped ? "" : statement.claim,
      ...PARTS.map((part) => toldIn(statement, part, reads.get(statement)?.[part] ?? "")),
      ...statement.answers.map(({ answer }) => answer),
    ]),
    ...sections.flatMap(({ lines }) => lines),
  ]);
  const bare = new Map(
    entriesOf(facts).flatMap((entry) =>
      entry.statements.map(({ claim }) => [claim, withoutHead(claim, entry)] as const),
    ),
  );
  const checked: string[] = [];
  let letters = 0;
  for (const text of texts) {
    letters += text.length;
    if (text.trim() && letters <= mostLetters) checked.push(text);
  }
  const mended = new Map<string, Mended>();
  const now = new Map<string, string>();
  await Promise.all(
    checked.map(async (typed) => {
      const about = { language: languageOf(typed, facts.language), elsewhere };
      const own = bare.get(typed) ?? typed;
      const { text, changes } = await proofread(own, about, proofreader);
      if (text === typed) return;
      now.set(typed, text);
      // A capital or a space needs no word.
      if (atsNorm(text) === atsNorm(typed)) return;
      mended.set(text, { typed, changes: atsNorm(own) === atsNorm(typed) ? changes : ["filler", ...changes] });
    }),
  );
  const misspelt = new Set<Statement>();
  await Promise.all(
    statements.map(async (statement) => {
      if (!statement.isJotted) return;
      const about = { language: languageOf(statement.claim, facts.language), elsewhere };
      const { unknown } = await slipsIn(statement.claim, about, proofreader);
      // A capital may be that of a name.
      if (unknown.some((word) => /^\p{Ll}/u.test(word))) misspelt.add(statement);
    }),
  );
  const said = statements.map(({ claim }) => claim).join("\n");
  await Promise.all(
    skills.map(async ({ name }) => {
      if (skillOf(name)) return;
      const about = { language: languageOf(name, facts.language), isTitle: true, elsewhere: said };
      const { text, changes } = await proofread(name, about, proofreader);
      if (text === name || !skillOf(text)) return;
      now.set(name, text);
      mended.set(text, { typed: name, changes });
    }),
  );
  // Names of skills and levels: only what is wrong in any text is mended there. Papers and headings are words like others.
  const listedNames = [...skills.map(({ name }) => name), ...facts.languages.map(({ level }) => level)];
  const read = facts.layout.filter(({ isTyped }) => !isTyped);
  const headings = [...sections, ...read].map(({ heading }) => heading);
  const labels = new Map([
    ...listedNames.map((name) => [name, null] as const),
    ...[...certificates, ...headings].map((name) => [name, proofreader] as const),
  ]);
  await Promise.all(
    [...labels].map(async ([name, reader]) => {
      if (!name || now.has(name)) return;
      const about = { language: languageOf(name, facts.language), isTitle: true, elsewhere: "" };
      const { text, changes } = await proofread(name, about, reader);
      if (lettersOf(text) === lettersOf(name)) return;
      now.set(name, text);
      mended.set(text, { typed: name, changes });
    }),
  );
  if (!now.size && !misspelt.size) return facts;

  const set = (text: string) => now.get(text) ?? text;
  const mends = [...now].sort(([one], [other]) => other.length - one.length);
  const setWithin = (text: string) => mends.reduce((whole, [typed, right]) => whole.replace(typed, () => right), text);
  // An answer about a line stands in both lists, and is known by being the same.
  const answers = new Map(facts.answers.map((answer) => [answer, { ...answer, answer: set(answer.answer) }]));
  function statementOf(statement: Statement): Statement {
    const claim = set(statement.claim);
    const [read, next] = [reads.get(statement), partsOf(claim)];
    const parts = PARTS.map((part) => {
      const told = toldIn(statement, part, read?.[part] ?? "");
      return [part, told === statement[part] ? set(told) : next[part] + set(told)];
    });
    const own = statement.answers.map((answer) => answers.get(answer) ?? answer);
    const isMisspelt = misspelt.has(statement) && { isMisspelt: true as const };
    return { ...statement, ...Object.fromEntries(parts), ...isMisspelt, claim, answers: own };
  }
  const entryOf = (entry: FactEntry) => ({ ...entry, statements: entry.statements.map(statementOf) });
  return {
    ...facts,
    mended,
    answers: [...answers.values()],
    skills: skills.map((skill) => ({ ...skill, name: set(skill.name) })),
    languages: facts.languages.map((one) => ({ ...one, level: set(one.level) })),
    certificates: certificates.map(set),
    roles: facts.roles.map(entryOf),
    education: facts.education.map(entryOf),
    sections: sections.map((section) => ({
      ...section,
      heading: set(section.heading),
      lines: section.lines.map(set),
      entries: section.entries.map(entryOf),
    })),
    layout: facts.layout.map((section) =>
      section.isTyped
        ? section
        : {
            ...section,
            heading: set(section.heading),
            items: section.items.map((item) => ({ ...item, text: setWithin(item.text) })),
          },
    ),
    summary: facts.summary.map(statementOf),
    further: facts.further.map(statementOf),
  };
}
