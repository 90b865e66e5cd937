import type {
  ScreeningRuleChange,
  ScreeningRuleRevision,
  ScreeningRuleText,
} from "../../../core/contract/screening-rules";
import type { Database } from "../engine/database";
import { inTurn } from "../engine/in-turn";
import { SHIPPED_RULES } from "./shipped";

type Row = Omit<ScreeningRuleRevision, "created_at"> & { created_at: Date };

const recordOf = ({ created_at, ...row }: Row): ScreeningRuleRevision => ({
  ...row,
  created_at: created_at.toISOString(),
});

const FIELDS = "slug, revision, change_kind, title, body_md, sort, active, created_at";

/** The newest revision of each rule, in the order in which they apply. */
export async function currentRules(database: Database): Promise<ScreeningRuleRevision[]> {
  const rows = await database.query<Row>(
    `select * from (select distinct on (slug) ${FIELDS} from screening_rules order by slug, revision desc) as current
     order by sort, slug`,
  );
  return rows.map(recordOf);
}

/** Older ones are kept, but nobody goes back that far. */
const MOST_REVISIONS_SHOWN = 30;

/** What the rules said before, the newest first. */
export async function ruleRevisions(database: Database): Promise<ScreeningRuleRevision[]> {
  const rows = await database.query<Row>(
    `select ${FIELDS} from (
       select *, rank() over (partition by slug order by revision desc) as age from screening_rules
     ) as aged where age <= $1 order by slug, revision desc`,
    [MOST_REVISIONS_SHOWN],
  );
  return rows.map(recordOf);
}

interface Change {
  slug: string;
  kind: ScreeningRuleChange;
  /** The revision that it was made from, 0 for a new rule. Without it, the change follows whatever is in force. */
  replaces?: number | undefined;
}

/** Gives nothing, and changes nothing, when another revision than the replaced one is in force. */
export function addRuleRevision(
  database: Database,
  { slug, kind, replaces }: Change,
  { title, body_md, sort, active }: ScreeningRuleText,
  now: Date,
): Promise<ScreeningRuleRevision | undefined> {
  return inTurn(database, "screening rules", async () => {
    const [row] = await database.query<Row>(
      `insert into screening_rules (${FIELDS})
       select $1, coalesce(max(revision), 0) + 1, $2, $3, $4, $5, $6, $7 from screening_rules where slug = $1
       having coalesce(max(revision), 0) = coalesce($8, max(revision), 0)
       returning ${FIELDS}`,
      [slug, kind, title, body_md, sort, active, now, replaces ?? null],
    );
    return row && recordOf(row);
  });
}

/** Brings in the rules of this release. One that an administrator has changed stays as it is. */
export async function shipRules(database: Database, now: Date): Promise<void> {
  await inTurn(database, "screening rules", async () => {
    const current = new Map((await currentRules(database)).map((rule) => [rule.slug, rule]));
    for (const [slug, rule] of SHIPPED_RULES) {
      const before = current.get(slug);
      if (!before || (before.change_kind === "shipped" && before.body_md !== rule.body_md))
        await addRuleRevision(database, { slug, kind: "shipped" }, rule, now);
    }
  });
}
