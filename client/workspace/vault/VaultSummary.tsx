/*
 * Counts the cards by state and lists what the diagnosis or the LinkedIn audit still leaves open.
 * The counts come from the cards passed in, the open points from `stillOpen`, and nothing is
 * stored or changed here.
 */
import type { Confidence, EvidenceCard, Workspace } from "../../../core/contract/workspace";
import { Card } from "../../kit/page/layout";
import { Block, Contradictions, WrittenTags } from "../parts/blocks";
import { stillOpen } from "./still-open";

/**
 * Cuts only the displayed list; the advice below it depends on the full one.
 */
const CONTRADICTIONS_SHOWN = 6;

/** How far the cards are, and what the material leaves open. */
export function VaultSummary({ ws, cards }: { ws: Workspace | undefined; cards: readonly EvidenceCard[] }) {
  const countOf = (wanted: Confidence) => cards.filter(({ confidence }) => confidence === wanted).length;
  // The first three counts split the cards by confidence. The fourth cuts across them: a confirmed
  // card with public approval adds to two counts. `urges` marks its entry only while the count is
  // above zero.
  const counts = [
    { label: "Confirmed", count: countOf("confirmed") },
    { label: "Needs confirmation", count: countOf("needs_confirmation"), urges: true },
    { label: "Inferred", count: countOf("inferred") },
    { label: "Approved for public use", count: cards.filter((card) => card.approved_for_public_use).length },
  ];
  // Without a workspace `stillOpen` falls back to an empty record, so both lists are empty.
  const { contradictions, missing } = stillOpen(ws);

  return (
    <Card>
      <dl className="ce-counts">
        {counts.map(({ label, count, urges }) => (
          <div key={label} className={urges && count ? "urges" : undefined}>
            <dt>{label}</dt>
            <dd className="num">{count}</dd>
          </div>
        ))}
      </dl>
      <p className="dim">
        Only <b>confirmed</b> cards go into resumes and interview stories. LinkedIn copy and case studies also need{" "}
        <b>public-use approval</b>. Unconfirmed metrics are blocked from every output.
      </p>
      <Contradictions title="Open contradictions" items={contradictions.slice(0, CONTRADICTIONS_SHOWN)} />
      {contradictions.length > 0 && (
        <p className="dim">Correct your resume or import a corrected profile, then run the diagnostic again.</p>
      )}
      {missing.length > 0 && (
        <Block title="Missing evidence">
          <WrittenTags items={missing} />
        </Block>
      )}
    </Card>
  );
}
