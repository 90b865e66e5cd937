/*
 * Lets the person pick documents and languages, and starts the writing or the sign-in. The kept
 * draft is laid over the workspace target, and from both come the selection, the languages, the
 * document count, the time estimate and the obstacle that locks the button. Pressing the button
 * either opens the footnote dialog, whose answer then runs `create`, or runs `create` directly.
 * `create` settles the session first, and then passes the same choice to `onCreate` or to
 * `signInFor`.
 */
import { useEffect, useState } from "react";
import type { WaitingAnswer } from "../../../../core/contract/answer-line";
import { useAuth, ZMAuth } from "../../../access/auth";
import { ceApi } from "../../../access/ce-api";
import { oneOrMany } from "../../../common/texts";
import { toggled } from "../../../common/toggled";
import { Button } from "../../../kit/buttons/Button";
import { ChoiceCards } from "../../../kit/fields/ChoiceCards";
import { Select } from "../../../kit/fields/Select";
import { Notice } from "../../../kit/notice/Notice";
import { WaitingLines } from "../../../workspace/answer/WaitingLines";
import { type Draft, readDraft, useKeptDraft } from "../../../workspace/parts/draft";
import { useWork } from "../../../workspace/parts/use-work";
import { AgentCard } from "../parts/AgentCard";
import { OwnWordsNote } from "../parts/OwnWordsNote";
import { StepPage } from "../parts/StepPage";
import { WzLangChoices } from "../parts/Toggles";
import { WzFoot } from "../parts/WzFoot";
import { WzQ } from "../parts/WzQ";
import { WzTodo } from "../parts/WzTodo";
import type { PackageProps } from "../props";
import { isPackageKind, type PackageDoc, type PackageKind, WZ_DOCS, WZ_LANG_NAME } from "../tables";
import { type Languages, wzLangs } from "../target";
import { asksForFootnote, documentCount, type Footnote, whyUnavailable, writingMinutes } from "./choice";
import "./choose.css";
import { FootnoteDialog } from "./FootnoteDialog";
import { signInFor } from "./sign-in-intent";

/** What the page promises beside the steps. */
const FIRST_CHOICE: readonly PackageKind[] = ["ats_resume", "recruiter_resume", "linkedin_pack", "interview_stories"];
/** By the format that somebody chose for their résumés. */
const UNWANTED: Partial<Record<string, PackageKind>> = { ats: "recruiter_resume", recruiter: "ats_resume" };
/**
 * Picking one of these without a confirmed card approved for public use brings up the warning
 * about general text.
 */
const PUBLIC_KINDS: readonly PackageKind[] = ["linkedin_pack", "case_study"];
const LONGEST_CLAIM = 90;

/**
 * A document that is not written per language uses the first language only, so the order of
 * `langs` matters: with German before English, it is written in German.
 */
function languagesNote({ perLanguage }: PackageDoc, langs: Languages): string {
  const names = langs.map((code) => WZ_LANG_NAME[code]);
  return perLanguage ? `One for each language (${names.join(", ")})` : `In ${names[0]}`;
}

/** Which documents are written from the confirmed evidence, and in which languages. */
export function WzPackage(props: PackageProps) {
  const { ws, home, cards, onBack, onCreate, setError } = props;
  const { account } = useAuth();
  const [draft, setDraft] = useState(() => readDraft("documents"));
  useKeptDraft("documents", draft);
  // Merges a patch into the draft, so a change of language leaves the picked kinds and the case
  // card alone.
  const enter = (texts: Draft) => setDraft({ ...draft, ...texts });
  const [isAsking, setAsking] = useState(false);
  const { busy, attempt } = useWork(setError);
  const [waiting, setWaiting] = useState<readonly WaitingAnswer[]>([]);
  const [hasPhoto, setHasPhoto] = useState(false);
  // The empty dependency list asks once per mount. The two requests are independent, and a failure
  // of either stays silent instead of going to `setError`, because the page works without them.
  useEffect(() => {
    // Until it is known, and without a connection, nobody is promised a photo.
    ceApi("ce_sources").then(
      ({ sources = [] }) => setHasPhoto(sources.some((source) => source.hasPhoto)),
      () => {},
    );
    // Without them the package is written all the same, and its documents name what waits.
    ceApi("ce_waiting_answers").then(
      (reply) => setWaiting(reply.waiting),
      () => {},
    );
  }, []);

  // With "ats" the recruiter resume is left out of the first ticks, and the other way round; any
  // other format, or none, removes nothing. This shapes the defaults only, never a choice already
  // in the draft.
  const unwanted = UNWANTED[ws?.target.outputFormat ?? ""];
  // The defaults apply only while the draft has no `kinds` at all. Somebody who unticked
  // everything does not get them back. Kinds that `isPackageKind` does not accept are dropped.
  const picked = draft.kinds?.split(",").filter(isPackageKind) ?? FIRST_CHOICE.filter((kind) => kind !== unwanted);
  // `picked` is what was chosen, `sel` is what can be written now. The toggle below works on
  // `picked`, so a kind that is unavailable today stays remembered and is ticked again once its
  // lack is filled.
  const sel = picked.filter((kind) => !whyUnavailable(kind, ws, home));
  // The draft is spread last, so its languages win over those of the target.
  const langs = wzLangs({ ...ws?.target, ...draft });
  const confirmed = cards.filter(({ confidence }) => confidence === "confirmed");
  // The draft may name a card that is no longer confirmed or no longer exists; then nothing is
  // chosen, and no stale id gets into the package.
  const caseCard = confirmed.find(({ id }) => id === draft.caseCard)?.id ?? "";
  const staysGeneral =
    sel.some((kind) => PUBLIC_KINDS.includes(kind)) && !confirmed.some((card) => card.approved_for_public_use);
  // Counted from `sel`, so a locked document adds neither to the number nor to the minutes.
  const documents = documentCount(sel, langs);
  const minutes = writingMinutes(documents);
  // The first message that applies wins, so a missing document is named before missing evidence.
  // The same value locks the button and replaces the estimate in the foot; when both conditions
  // are met it is false.
  const obstacle =
    (!sel.length && "Pick at least one document") || (!confirmed.length && "Mark at least one item true to continue");

  const createLabel = account ? "Create my package" : "Sign in to create my package";

  async function create(footnote?: Footnote) {
    // The dialog closes before anything is awaited; the main button shows the work from then on.
    setAsking(false);
    // A session that cannot be had is none.
    if (!ZMAuth.state.ready) await ZMAuth.boot().catch(() => {});
    // Without a footnote the spread adds nothing, so the two footnote fields are absent, which
    // differs from an answered "no".
    const choice = { sel, langs, caseCard, ...footnote };
    // Asked of `ZMAuth` after the boot, because `account` belongs to the render in which the
    // button was pressed and may be out of date by now.
    if (ZMAuth.signedIn()) onCreate(choice);
    else signInFor(choice);
  }

  const options = WZ_DOCS.map((doc) => {
    // The reason doubles as the lock: any text disables the card and takes the place of the
    // languages note.
    const lack = whyUnavailable(doc.kind, ws, home);
    // The wording without a photo is used only by documents that have one, and only until a source
    // with a photo is known.
    const text = (
      <>
        <span>{hasPhoto || !("withoutPhoto" in doc) ? doc.description : doc.withoutPhoto}</span>{" "}
        <span className="wz-doc-note">{lack || languagesNote(doc, langs)}</span>
      </>
    );
    return { value: doc.kind, title: doc.title, text, disabled: Boolean(lack) };
  });

  // Closing the footnote dialog only hides it, so nothing is created until the button is pressed
  // again. The languages item counts as done from the start.
  return (
    <StepPage
      title="Choose your documents"
      lead={oneOrMany(
        confirmed.length,
        "Everything is written from the one piece of evidence you marked true, plus your answers.",
        `Everything is written from the ${confirmed.length} pieces of evidence you marked true, plus your answers.`,
      )}
    >
      <WzTodo
        items={[
          ["Pick the documents you want", sel.length > 0],
          ["Check the languages", true],
        ]}
      >
        {"Then press "}
        <strong>{createLabel}</strong>
        {oneOrMany(minutes, ". Writing takes up to 1 minute.", `. Writing takes up to ${minutes} minutes.`)}
        {!account && " New here? You make a free account first."}
      </WzTodo>
      <WaitingLines waiting={waiting} />
      <WzQ label="Documents">
        <div className="wz-docs">
          <ChoiceCards
            label="Documents"
            hideLabel
            options={options}
            value={sel}
            onChoose={(kind) => enter({ kinds: toggled(picked, kind).join() })}
          />
        </div>
      </WzQ>
      {sel.includes("case_study") && confirmed.length > 0 && (
        <Select
          label="Which piece of work should the case study be about?"
          options={[
            { value: "", label: "Choose in the review dialog" },
            ...confirmed.map(({ id, claim }) => ({ value: id, label: claim.slice(0, LONGEST_CLAIM), isName: true })),
          ]}
          value={caseCard}
          onChange={(id) => enter({ caseCard: id })}
        />
      )}
      <Notice kind="warn">
        {staysGeneral &&
          "None of your evidence is marked “OK to show publicly”, so public text will stay general. You can change that on page 4."}
      </Notice>
      <WzQ label="Languages">
        <WzLangChoices langs={langs} setLangs={(chosen) => enter({ language: chosen[0], languages: chosen.join() })} />
        <OwnWordsNote {...{ ws, langs }} />
      </WzQ>
      <AgentCard {...props} />
      <WzFoot
        onBack={onBack}
        note={
          obstacle ||
          oneOrMany(documents, `1 document, up to ${minutes} min`, `${documents} documents, up to ${minutes} min`)
        }
      >
        <Button
          variant="coral"
          icon="sparkle"
          busy={busy}
          disabled={Boolean(obstacle)}
          onClick={() => (asksForFootnote(sel, ws?.target, home) ? setAsking(true) : attempt(create))}
        >
          {createLabel}
        </Button>
      </WzFoot>
      <FootnoteDialog
        isOpen={isAsking}
        target={ws?.target ?? {}}
        onAnswer={(footnote) => attempt(() => create(footnote))}
        onClose={() => setAsking(false)}
      />
    </StepPage>
  );
}
