import { countryOf } from "../../core/jobs/places";
import { markOf, titleAmong } from "../../core/trades/marks";
import { nearestTrades, tradesNear } from "../../core/trades/nearest-trades";
import { occupationOf } from "../../core/trades/occupations";
import { meantTitleWord } from "../../core/trades/slips";
import type { Trade } from "../../core/trades/trades";
import type { Database } from "./engine/database";

/** The trades with open jobs that words come near to: those that they name first, and else those that people change into. */
export async function nearestOpenTrades(database: Database, typed: readonly string[]): Promise<Trade[]> {
  const words = withoutWhose(typed.filter((word) => !countryOf(word)).map(titleMeant));
  const named = nearestTrades(words);
  const near = [...new Set(named.flatMap(tradesNear))];
  const open = await openAmong(database, [...named, ...near]);
  const title = titleAmong(words);
  const asked = named.find((trade) => markOf(trade) === title?.mark);
  // There are such jobs: what was chosen beside the words leaves them out.
  const typedMark = titleAmong(typed)?.mark;
  if (named.some((trade) => markOf(trade) === typedMark && open.has(trade))) return [];
  const isOpen = (trade: Trade) => open.has(trade);
  // A "medical coder" is one, and writes no software.
  const sure = asked && title?.length === words.length ? tradesNear(asked).filter(isOpen) : [];
  if (sure.length) return sure;
  const likeliest = named.find(isOpen);
  return likeliest ? [likeliest] : near.filter(isOpen);
}

/** A "receptionist vets" receives people at the vets'. */
function withoutWhose(words: readonly string[]): readonly string[] {
  const others = words.filter((word) => !(word.endsWith("s") && occupationOf(word)));
  return others.some((word) => occupationOf(word)) ? others : words;
}

function titleMeant(word: string): string {
  const title = meantTitleWord(word);
  return title && occupationOf(title) ? title : word;
}

async function openAmong(database: Database, trades: readonly Trade[]): Promise<ReadonlySet<Trade>> {
  const rows = await database.query<{ mark: string }>(
    `select mark from unnest($1::text[]) as mark
     where exists (select from open_jobs where words @@ quote_literal(mark)::tsquery)`,
    [trades.map(markOf)],
  );
  const marks = new Set(rows.map(({ mark }) => mark));
  return new Set(trades.filter((trade) => marks.has(markOf(trade))));
}
