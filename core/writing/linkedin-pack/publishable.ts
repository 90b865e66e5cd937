// What of the facts the public may read.

import type { Facts, Statement } from "../../evidence/facts";
import { isPersonal } from "../../evidence/personal";
import { withoutLeaving } from "../../reading/words/leaving";

export const isPublicIn =
  ({ language }: Pick<Facts, "language">) =>
  (statement: Statement) =>
    statement.isPublic && statement.languages.includes(language) && !isPersonal(statement.claim);

/** An answer about a job, which has no card to allow it on. */
export const isAnswer = ({ cardId, source }: Statement) => !cardId && source === "User answer";

/** An answer may be as public as the cards beside it; where there is none, nobody has held anything back. Why a job ended is nobody's business. */
function opened(statements: readonly Statement[], all: readonly Statement[]): Statement[] {
  const own = statements.filter(({ cardId }) => cardId);
  const beside = own.length ? own : all;
  const areAllowed = beside.every(({ isPublic }) => isPublic);
  return statements.flatMap((statement) => {
    const claim = withoutLeaving(statement.claim);
    const isPublic = statement.isPublic || (areAllowed && isAnswer(statement));
    return claim ? { ...statement, claim, isPublic } : [];
  });
}

export function withOpenAnswers(facts: Facts): Facts {
  const cards = facts.roles.flatMap(({ statements }) => statements.filter(({ cardId }) => cardId));
  return { ...facts, roles: facts.roles.map((role) => ({ ...role, statements: opened(role.statements, cards) })) };
}

export function publicPartOf(facts: Facts): Facts {
  const isPublic = isPublicIn(facts);
  const open = <Entry extends { statements: Statement[] }>(entries: readonly Entry[]) =>
    entries.map((entry) => ({ ...entry, statements: entry.statements.filter(isPublic) }));
  return {
    ...facts,
    roles: open(facts.roles),
    education: open(facts.education),
    sections: facts.sections.map((section) => ({ ...section, entries: open(section.entries) })),
    summary: facts.summary.filter(isPublic),
    further: facts.further.filter(isPublic),
  };
}
