/*
 * Ties together the workspace's cards, the writing of documents and the viewer. An order goes from
 * a tile, or from the case-study review, through useWriting; the finished document is then put in
 * the list and shown. Opening a listed document fetches it first and ends in the same show
 * function. The lists belong to the parent and change only through its setters, while the
 * language, the shown document and the loading mark live here.
 */
import { useEffect, useRef, useState } from "react";
import type { Deliverable } from "../../../core/contract/deliverable";
import type { EvidenceCard } from "../../../core/contract/workspace";
import { ENGLISH_NAMES, LANGUAGE_CODES } from "../../../core/text/language";
import { ceApi } from "../../access/ce-api";
import { preferredDocumentLanguage } from "../../access/document-language";
import { smoothly } from "../../common/media";
import { messageOf, s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { CE_KIND_LABEL, CE_LANGS } from "../../kit/career/vocabulary";
import { Segmented } from "../../kit/fields/Segmented";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row, Stack } from "../../kit/page/layout";
import type { OutputsTabProps } from "../../workspace/later-pieces";
import { isCurrent, withWritten } from "../../workspace/parts/replaced";
import { DID_NOT_WORK } from "../../workspace/parts/use-work";
import { WordingProgress } from "../../workspace/parts/WordingProgress";
import { WzCaseReview } from "../case-study/WzCaseReview";
import { summaryOf } from "../kinds";
import { CeDeliverableView } from "../viewer/CeDeliverableView";
import { DeliverableList } from "./DeliverableList";
import "./tab.css";
import { type Order, useWriting } from "./use-writing";
import { WritingTiles } from "./WritingTiles";

const LANGUAGES = CE_LANGS.map(([value, name]) => ({ value, label: <span translate="no">{name}</span> }));

function JobNote({ onBrowse }: { onBrowse: () => void }) {
  return (
    <div className="ce-job-note">
      <Icon.briefcase />
      <p>
        <strong>Job-specific variant:</strong> open any role in Jobs and click <em>Tailor my resume for this job</em>.
        It now uses your confirmed evidence, keeps missing requirements honest and explains the match.
      </p>
      <Button small onClick={onBrowse}>
        Browse jobs
      </Button>
    </div>
  );
}

/** The workspace's last tab: has documents written, lists them and shows one. */
export function CeOutputsTab({ ws, cards, setCards, dels, setDels, setError, go, appGo }: OutputsTabProps) {
  // Used for the first render only: a target language that is not among the known codes gives way
  // to the preferred one, and later changes to ws do not move the choice.
  const [language, setLanguage] = useState(
    LANGUAGE_CODES.find((code) => code === ws?.target.language) ?? preferredDocumentLanguage(),
  );
  // reusedFor keeps the order that led to a reused document, so that "Write a new version" can
  // repeat it with force.
  const [shown, setShown] = useState<{ del: Deliverable; reusedFor?: Order }>();
  const [loadingId, setLoadingId] = useState("");
  // A ref and not state, because an answer that arrives late must compare itself with the newest
  // request, not with the one its own render knew.
  const lastAsked = useRef("");
  const viewer = useRef<HTMLDivElement>(null);

  /** The viewer stands below the tiles, often out of sight. */
  const [openings, setOpenings] = useState(0);
  // A counter and not a flag, so that opening the same document again moves to the viewer again. 0
  // means that nothing has been opened yet. Focus comes first with preventScroll, as its own jump
  // would spoil the smooth scroll.
  useEffect(() => {
    if (!openings) return;
    viewer.current?.focus({ preventScroll: true });
    viewer.current?.scrollIntoView({ behavior: smoothly() });
  }, [openings]);

  // A document opened from the list comes without an order, so the notice about reuse appears only
  // after a writing order.
  function show(del: Deliverable, order?: Order) {
    setShown({ del, ...(del.reused && order && { reusedFor: order }) });
    setOpenings((count) => count + 1);
  }

  const { running, inReview, write, reviewed } = useWriting(language, setError, (del, order) => {
    setDels((list) => withWritten(list, summaryOf(del)));
    show(del, order);
  });

  // If A is clicked and then B, an answer for A that comes last is not shown and does not clear
  // B's loading mark. Only the newest id may do either.
  async function open(id: string) {
    lastAsked.current = id;
    setLoadingId(id);
    setError("");
    try {
      const { deliverable } = await ceApi("ce_get_deliverable", { id });
      if (lastAsked.current === id) show(deliverable);
    } catch (failure) {
      setError(messageOf(failure, DID_NOT_WORK));
    }
    if (lastAsked.current === id) setLoadingId("");
  }

  // Replaces the shown document only if it is still the same one, and drops the reuse notice,
  // which no longer fits a changed document. The counter stays as it is, so an edit does not
  // scroll the page.
  function updated(del: Deliverable) {
    setShown((now) => (now?.del.id === del.id ? { del } : now));
    setDels((list) => list.map((listed) => (listed.id === del.id ? { ...listed, ...summaryOf(del) } : listed)));
  }

  // Replaces the card in its place. The usable count and the next review are worked out from this
  // list, so they see the saved card at once.
  const saved = (card: EvidenceCard) => setCards((list) => list.map((one) => (one.id === card.id ? card : one)));

  // The review is given every confirmed card, whatever its language; the count below also asks for
  // approval in the chosen one. With three cards, two of them confirmed and one of those approved
  // for German, German counts 1.
  const confirmed = cards.filter(({ confidence }) => confidence === "confirmed");
  const usableCards = confirmed.filter((card) => card.approved_languages.includes(language)).length;
  const material = { hasResume: Boolean(ws?.source_text), language, usableCards };
  const reusedFor = shown?.reusedFor;

  return (
    <Stack>
      <Card title="Language and market">
        <Row justify="space-between">
          <p className="ce-small ce-language-lead">
            <span>
              Each language follows its market and draws on the same evidence. Sentences that cannot be translated stay
              as you wrote them.
            </span>{" "}
            <span>{`${usableCards} confirmed card${s(usableCards)} can be used in ${ENGLISH_NAMES[language]}.`}</span>
          </p>
          <Segmented label="Language and market" options={LANGUAGES} value={language} onChange={setLanguage} />
        </Row>
      </Card>
      {inReview && <WzCaseReview cards={confirmed} initial={inReview.cardId ?? ""} onSaved={saved} onDone={reviewed} />}
      {running && (
        <Notice kind="info">
          <span>Writing from your confirmed evidence — this can take a moment.</span>
          <WordingProgress />
        </Notice>
      )}
      <WritingTiles {...{ material, confirmed, running }} onWrite={write} onLinkedIn={() => go("linkedin")} />
      <JobNote onBrowse={() => appGo("jobs")} />
      {shown && (
        <div ref={viewer} className="lay-stack ce-opened" tabIndex={-1}>
          {reusedFor && (
            <Notice
              kind="info"
              action={
                <Button small disabled={Boolean(running)} onClick={() => write({ ...reusedFor, force: true })}>
                  Write a new version
                </Button>
              }
            >
              {`Nothing has changed since your last ${CE_KIND_LABEL[reusedFor.kind].toLowerCase()}, so the stored document was reused.`}
            </Notice>
          )}
          <CeDeliverableView del={shown.del} cards={cards} onUpdated={updated} onClose={() => setShown(undefined)} />
        </div>
      )}
      <DeliverableList dels={dels.filter(isCurrent)} loadingId={loadingId} onOpen={open} />
    </Stack>
  );
}
