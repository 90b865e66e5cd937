import { saysNo } from "../../evidence/denial";
import { entriesOf, type Facts, type Statement, statementsOf } from "../../evidence/facts";
import { atsFormatDate } from "../../text/dates";

/** "I have never used Kubernetes" names a skill and gives none. */
const DENIAL = /^(?:I|ich) (?:\S+ ){0,3}(?:not|never|no|keine?|nicht|nie)\b|^I \w+n['’]t\b|^(?:ฉัน|ผม|ดิฉัน)ไม่/i;

const given = (answers: Facts["answers"]) =>
  answers.map(({ answer }) => answer).filter((text) => !saysNo(text) && !DENIAL.test(text));

/** All that a statement says. Its excerpt is not among it: the person may have corrected the claim. */
export function textsOfStatement(statement: Statement): string[] {
  const { claim, context, role, actions, technology, constraints, scale, result, metric, answers } = statement;
  return [claim, context, role, ...actions, ...technology, constraints, scale, result, metric, ...given(answers)];
}

/** Every text that counts as true. What the person aims for and what postings ask for does not. */
export function textsOfFacts(facts: Facts): string[] {
  const { person, skills, languages, certificates, sections, answers } = facts;
  return [
    person.name,
    person.headline,
    person.place,
    ...person.details.map(({ label, text }) => `${label} ${text}`),
    ...entriesOf(facts).flatMap(({ title, organisation, place, period, notes }) => [
      title,
      organisation,
      place,
      ...notes,
      ...(period ? [atsFormatDate(period.start), atsFormatDate(period.end)] : []),
    ]),
    ...statementsOf(facts).flatMap(textsOfStatement),
    ...skills.flatMap(({ name, group, level }) => [name, group, level]),
    ...languages.flatMap(({ name, text, level }) => [name, text, level]),
    ...certificates,
    ...sections.flatMap(({ heading, lines }) => [heading, ...lines]),
    ...given(answers),
  ].filter(Boolean);
}
