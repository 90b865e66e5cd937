/*
 * Shows the positioning brief for the target role and lets the person build or rebuild it. The tab
 * keeps no copy: a built brief goes to `onDone`, and what is displayed comes from `ws`, so the
 * parent has to put the reply there for it to appear. Building needs both a target role and a
 * confirmed card.
 */
import type { EvidenceCard, PositioningBrief, Workspace } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Card } from "../../kit/page/layout";
import { WrittenList } from "../parts/blocks";
import { type SetError, useWork } from "../parts/use-work";
import type { TabId } from "../screen/steps";
import "./brief.css";
import { briefRows } from "./brief-rows";

interface Props {
  ws: Workspace | undefined;
  cards: readonly EvidenceCard[];
  /**
   * Gets the whole reply of a build and is not called when the request fails.
   */
  onDone: (reply: { brief: PositioningBrief }) => void;
  setError: SetError;
  go: (tab: TabId) => void;
  next: () => void;
}

/** How the person presents themselves for the target role, built from their confirmed cards. */
export function CeBriefTab({ ws, cards, onDone, setError, go, next }: Props) {
  const { busy, attempt } = useWork(setError);
  // A role of spaces only trims to an empty string and counts as none, so the person is sent to
  // the target step.
  const roles = ws?.target.roles?.trim();
  const brief = ws?.positioning_brief;
  // Other cards do not count: with five cards of which two are confirmed, the text says 2. At zero
  // the build button is disabled.
  const confirmed = cards.filter(({ confidence }) => confidence === "confirmed").length;
  const build = () => attempt(async () => onDone(await ceApi("ce_brief")));

  // The second card depends on the brief alone, so an existing brief stays readable after the role
  // is emptied. Once there is a brief, the coral button is the one that leads on, and rebuilding
  // loses that colour.
  return (
    <>
      <Card>
        <p>
          One brief for {roles ? <b translate="no">{roles}</b> : <b>your target role</b>}
          {oneOrMany(
            confirmed,
            ", built from 1 confirmed card. Where a document chooses what to tell first, it follows this brief.",
            `, built from ${confirmed} confirmed cards. Where a document chooses what to tell first, it follows this brief.`,
          )}
        </p>
        {!confirmed && <p className="dim">Confirm at least one evidence card first.</p>}
        {roles ? (
          <Button
            variant={brief ? undefined : "coral"}
            icon="sparkle"
            busy={busy}
            disabled={!confirmed}
            onClick={build}
          >
            {brief ? "Rebuild brief" : "Build positioning brief"}
          </Button>
        ) : (
          <Button onClick={() => go("target")}>Set a target role first</Button>
        )}
      </Card>
      {brief && (
        <Card>
          <dl className="ce-brief">
            {briefRows(brief, cards).map(({ label, value }) => (
              <div key={label}>
                <dt>{label}</dt>
                <dd translate="no">{typeof value === "string" ? value : <WrittenList items={value} />}</dd>
              </div>
            ))}
          </dl>
          {brief.separateVariantsAdvice && (
            <ZmInfo tone="warn" icon="layers" title="Consider separate variants:">
              <p translate="no">{brief.separateVariantsAdvice}</p>
            </ZmInfo>
          )}
          <Button variant="coral" onClick={next}>
            Next: deliverables
          </Button>
        </Card>
      )}
    </>
  );
}
