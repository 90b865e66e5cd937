/*
 * Joins the finished copy, its cover letter and the person's own résumé on one screen, from the
 * open questions to the download. `useLetter`, `usePageEdit` and `useOwnResume` hold the state,
 * and the parts below receive it as props. What goes out hangs on `own`: the tools for the copy
 * show only when no own file is chosen and that choice is no longer pending. Downloads report back
 * through `keepSaved`, which notes the state they were made from, so that a later change can be
 * pointed out.
 */
import { type ReactNode, type RefObject, useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import type { EntryHead } from "../../../core/contract/correction";
import type { DoubtfulHead } from "../../../core/contract/tailoring";
import { textsOfHead } from "../../../core/resume/typed-texts";
import { useAuth } from "../../access/auth";
import { classNames } from "../../common/class-names";
import { smoothly } from "../../common/media";
import { useFetched, whenPublished } from "../../common/surface";
import { useLeaveWarning } from "../../common/use-leave-warning";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { TabPanel, Tabs } from "../../kit/tabs/Tabs";
import { pdfNotice } from "../../templates/pdf/notice";
import { useWork } from "../../workspace/parts/use-work";
import type { Planning } from "../plan/use-plan";
import { Doubtful } from "./Doubtful";
import { downloadCopy } from "./download";
import { GermanTab } from "./GermanTab";
import { LetterTab, WordedLetter } from "./LetterTab";
import { LineForm } from "./LineForm";
import { OpenPoints } from "./OpenPoints";
import { Banner, Figures } from "./Outcome";
import { PhotoWanted } from "./PhotoChoice";
import { CompareTab, OwnResumeTab, ResumeTab } from "./page-tabs";
import type { CopyProps } from "./props";
import { ChangedTab, OpenTab } from "./report-tabs";
import "./result.css";
import { type Letter, useLetter } from "./use-letter";
import { type OwnResume, useOwnResume } from "./use-own-resume";
import { type PageEdit, usePageEdit } from "./use-page-edit";
import { Worded } from "./Worded";

/** On a phone it stands below what was pressed. */
const intoView = (news: HTMLElement | null) => news?.scrollIntoView({ block: "nearest", behavior: smoothly() });

/**
 * The order here is the order on the screen. Each id also needs its entry in `panels`, and `TabId`
 * is derived from this list.
 */
const TABS = [
  { id: "resume", label: "Resume" },
  { id: "compare", label: "Compare versions" },
  { id: "changed", label: "What we changed" },
  { id: "open", label: "What's still open" },
  { id: "cover", label: "Cover letter" },
  { id: "translate", label: "German version" },
] as const;

type TabId = (typeof TABS)[number]["id"];

interface Props extends CopyProps {
  planning: Planning;
  /** Opens the plan, or loads it while there is none. */
  onOpenPlan: () => void;
  /** Leads to its first open question. */
  onAnswer: () => void;
  /** Saves the answers and makes another copy. */
  onRewrite: () => void;
  /**
   * Gives a promise because `Package` passes it to `attempt`.
   */
  onMakeMore: () => Promise<void>;
  /** Tells the dialog whether closing it, or another run, would lose something. */
  hasUnsavedText: RefObject<boolean>;
}

/**
 * `copy` gathers the remaining props, which go on unchanged to the hooks and to most of the parts.
 */
export function ResultView({ planning, onOpenPlan, onAnswer, onRewrite, onMakeMore, hasUnsavedText, ...copy }: Props) {
  const { run } = copy;
  const [tab, setTab] = useState<TabId>("resume");
  const pages = useRef<HTMLDivElement>(null);
  const actions = useRef<HTMLDivElement>(null);
  // Has to come before `usePageEdit`, which takes the letter as well.
  const letter = useLetter(copy);
  const edit = usePageEdit(copy, letter);
  const own = useOwnResume(copy);
  // While it is pending, it is not yet known which résumé goes out, so nothing that belongs to the
  // copy is offered.
  const sendsCopy = !own.isPending && !own.file;
  const CeCaseOffer = useFetched("CeCaseOffer", sendsCopy);
  const [saved, setSaved] = useState<{ what: ReactNode; state: string }>();
  /** A file that was saved holds this state of résumé and letter, and no later one. */
  const state = JSON.stringify([own.file?.name ?? run.revision, letter.text]);
  // `state` is the one from the render in which the download was started. If the letter changes
  // while the PDF is being made, the older state is stored and the person is told to download
  // again. Revision 4 with the letter "Dear" is kept as `[4,"Dear"]`, which revision 5 no longer
  // equals.
  const keepSaved = (what: ReactNode) => setSaved({ what, state });

  const isAsked = planning.open.length > 0;
  const isUnsaved = edit.isUnsaved || letter.isUnsaved;
  // True for both ways of editing, the whole page and a single line. Doubtful entries cannot be
  // pressed during either.
  const isTyping = edit.isEditing || edit.line.length > 0;
  useLeaveWarning(isUnsaved);
  // Runs after each render, having no dependency list, so the ref holds the latest value whenever
  // the dialog reads it. Writing to a ref causes no further render.
  useEffect(() => {
    hasUnsavedText.current = isUnsaved;
  });

  /** On a small screen the buttons, and often the tabs too, stand a screen above what they open. */
  function show(id: TabId) {
    // Puts the new panel into the document at once. Otherwise the scroll below would go by the
    // size of the old one.
    flushSync(() => setTab(id));
    pages.current?.scrollIntoView({ block: "nearest", behavior: smoothly() });
  }

  // The résumé tab shows the own file as long as one is chosen, so showing the copy means giving
  // up that choice too.
  function takeCopy() {
    own.choose(false);
    show("resume");
  }

  // The copy is brought up first, since it is what gets edited, even if another tab or the own
  // résumé was showing.
  function beginEditing(text?: string) {
    takeCopy();
    edit.begin(text);
  }

  function editLetter() {
    show("cover");
    // Skips hidden panels, so that a text field in another tab cannot take the focus. It relies on
    // `show` having rendered the letter's tab already. `preventScroll` leaves the scrolling to
    // `show`.
    pages.current?.querySelector<HTMLElement>("[role=tabpanel]:not([hidden]) textarea")?.focus({ preventScroll: true });
  }

  function correct(head: EntryHead) {
    // Setting a name right in the letter changes nothing in what goes along.
    own.choose(own.isPending || Boolean(own.file));
    // When the entry's texts are not found in the document, the whole page is opened for editing
    // instead. It is given the title, or failing that the employer or the dates.
    const texts = textsOfHead(run.doc, head);
    if (!texts.length) return beginEditing(head.title || head.org || head.dates);
    // The line form has to stand in the actions row before that row is scrolled to.
    flushSync(() => edit.beginLine(texts));
    actions.current?.scrollIntoView({ block: "nearest", behavior: smoothly() });
  }

  /** Of what we may have read wrongly, their own résumé leaves only what the letter says. */
  const isTold = ({ head: { title, org } }: DoubtfulHead) =>
    !own.file || [title, org].some((text) => text && letter.text.includes(text));
  // These lines would go into the copy, so they are not offered when the own résumé is sent.
  const waiting = own.file ? [] : run.waiting;
  // While the choice is pending, the résumé's panel stays empty, so that the wrong one does not
  // appear first.
  const panels = {
    resume:
      !own.isPending &&
      (own.file ? (
        <OwnResumeTab {...{ run, letter }} file={own.file} />
      ) : (
        <ResumeTab {...copy} {...{ edit, letter }} onEdit={beginEditing} />
      )),
    compare: <CompareTab run={run} onUse={takeCopy} />,
    changed: (
      <>
        <Figures report={run.report} isAsked={isAsked} />
        <ChangedTab run={run} letter={letter.text} />
      </>
    ),
    open: <OpenTab run={run} planning={planning} onAnswer={onAnswer} />,
    cover: <LetterTab {...{ run, letter }} />,
    translate: <GermanTab {...copy} />,
  };
  // Only an explicit false removes the tab; a run that says nothing about it keeps the German
  // version.
  const tabs = TABS.filter(({ id }) => id !== "translate" || run.canBeGerman !== false);
  const withoutPlan = planning.isLoading ? "Loading change plan…" : "Load change plan";
  // Absent during page editing. It has two possible places: among the actions when nothing is
  // asked, and below the pages when questions are open.
  const again = !edit.isEditing && (
    <Button variant="ghost" busy={planning.isLoading} onClick={onOpenPlan}>
      {planning.plan ? "Review and tailor again" : withoutPlan}
    </Button>
  );
  // One thing at a time: the questions, the file, and then what comes after it.
  const isNextInSight = !isAsked && saved !== undefined;
  // Built once and placed once: above the tabs after a download with no open questions, otherwise
  // at the very end.
  const onward = (
    <>
      {!edit.isEditing && <Package {...{ onMakeMore }} setError={copy.setError} onSaved={keepSaved} />}
      {/* Its e-mail takes the copy along. */}
      {CeCaseOffer && sendsCopy && <CeCaseOffer artifactId={run.tailoredDeliverableId} job={copy.job} />}
    </>
  );

  // Editing the page takes away the banner, the downloads and the saved notice, while editing a
  // single line puts its form in place of the action buttons. `Doubtful` gets a run with a
  // shortened list; the other parts see the full one. The saved notice compares its stored state
  // with the present one and turns into a warning when they differ.
  return (
    <Stack gap={3}>
      {!edit.isEditing && !own.isPending && (
        <Banner {...{ run, own }} answers={isAsked ? [] : Object.values(planning.choices.answers)} />
      )}
      <Doubtful
        {...copy}
        run={{ ...run, doubtful: run.doubtful.filter(isTold) }}
        disabled={isTyping}
        onEdit={correct}
      />
      <OpenPoints {...{ waiting, planning, onRewrite }} hasOwnResume={Boolean(own.file)} />
      {own.file && <WordedLetter letter={letter} />}
      {sendsCopy && <Worded {...copy} disabled={edit.isEditing} />}
      {!edit.isEditing && sendsCopy && <PhotoWanted {...copy} />}
      <div ref={actions} className={classNames("lay-row tl-actions", isTyping && "editing")}>
        {edit.line.length > 0 ? (
          <LineForm edit={edit} />
        ) : (
          <>
            {!edit.isEditing && (
              <Downloads
                {...copy}
                {...{ letter, own }}
                isNext={!waiting.length && !planning.isUnsaved}
                onSaved={keepSaved}
              />
            )}
            {(sendsCopy || tab === "cover") && (
              <EditButtons edit={edit} onBegin={tab === "cover" ? editLetter : beginEditing} />
            )}
            {!isAsked && again}
          </>
        )}
      </div>
      {!edit.isEditing && saved && (
        <div ref={intoView}>
          {saved.state === state ? (
            <Notice kind="good">{saved.what}</Notice>
          ) : (
            <Notice kind="warn">You have changed something since your last download. Download it again.</Notice>
          )}
        </div>
      )}
      {isNextInSight && onward}
      <Notice>{planning.error}</Notice>
      <div ref={pages} className="lay-stack tl-pages">
        <Tabs group="tl" label="Tailored resume" tabs={tabs} selected={tab} onSelect={show} />
        {tabs.map(({ id }) => (
          <TabPanel key={id} group="tl" tab={id} selected={tab}>
            {panels[id]}
          </TabPanel>
        ))}
      </div>
      {isAsked && again && <Row>{again}</Row>}
      {!isNextInSight && onward}
    </Stack>
  );
}

interface DownloadsProps extends CopyProps {
  letter: Letter;
  own: OwnResume;
  /** Nothing waits to go into the copy first. */
  isNext: boolean;
  /**
   * Called only when a download has succeeded, with the message to show.
   */
  onSaved: (what: ReactNode) => void;
}

function Downloads({ run, setError, letter, own, isNext, onSaved }: DownloadsProps) {
  const { busy: isMaking, attempt } = useWork(setError);
  // A letter still being written, or a résumé not yet decided on, would put the wrong content into
  // the file. `isMaking` stays separate because only the making itself changes the caption.
  const busy = isMaking || letter.isWriting || own.isPending;
  // `front` is the letter's text that goes before the résumé, or an empty string for the résumé
  // alone.
  const download = (front: string) =>
    attempt(async () => {
      const name = await downloadCopy(run, front, own.file);
      // Without a file name there is nothing to name as saved, so the notice for a printed PDF is
      // shown instead.
      onSaved(
        name ? (
          <>
            <span>{front ? "Letter and resume saved:" : "Resume saved:"}</span> <span translate="no">{name}</span>
          </>
        ) : (
          pdfNotice({ printed: true })
        ),
      );
    });
  const label = letter.hasText ? "Download with cover letter" : "Download resume (PDF)";
  return (
    <>
      <Button
        variant={isNext ? "coral" : undefined}
        icon="download"
        busy={busy}
        onClick={() => download(letter.text.trim())}
      >
        {isMaking ? "Making the PDF…" : label}
      </Button>
      {letter.hasText && (
        <Button disabled={busy} onClick={() => download("")}>
          Download resume only
        </Button>
      )}
    </>
  );
}

interface PackageProps extends Pick<CopyProps, "setError"> {
  onMakeMore: () => Promise<void>;
  onSaved: (what: ReactNode) => void;
}

/** What there is, in one file, and the way to the documents that there could be. */
function Package({ onMakeMore, setError, onSaved }: PackageProps) {
  const { account } = useAuth();
  const { busy, attempt } = useWork(setError);
  // The inner `await` fetches the function and the outer one waits for its work. If either fails,
  // `onSaved` is not reached and `attempt` deals with the error.
  async function download() {
    await (await whenPublished("ceDownloadPackage"))();
    onSaved("Saved in one ZIP.");
  }
  // An account changes only the note between the buttons; both can be pressed without one.
  return (
    <Row gap={4}>
      <Button variant="link" icon="plus" disabled={busy} onClick={() => attempt(onMakeMore)}>
        Create more documents
      </Button>
      <span className="tl-note">
        {account ? "Then everything comes in one ZIP." : "With a free account, all in one ZIP."}
      </span>
      <Button variant="link" icon="download" busy={busy} onClick={() => attempt(download)}>
        {busy ? "Making the ZIP…" : "Download what is ready (ZIP)"}
      </Button>
    </Row>
  );
}

/**
 * `onBegin` is called through an arrow function without arguments. Passed directly, it would
 * receive the click event as its `text`.
 */
function EditButtons({ edit, onBegin }: { edit: PageEdit; onBegin: (text?: string) => void }) {
  const { isEditing, isSaving } = edit;
  const saveLabel = isSaving ? "Saving…" : "Save edits";
  // One button begins and saves, so the focus stays where it is.
  return (
    <>
      <Button
        variant={isEditing ? "primary" : undefined}
        icon={isEditing ? "check" : "pencil"}
        busy={isSaving}
        onClick={isEditing ? edit.save : () => onBegin()}
      >
        {isEditing ? saveLabel : "Edit text"}
      </Button>
      {isEditing && (
        <Button
          disabled={isSaving}
          onClick={({ currentTarget: { previousElementSibling: editButton } }) => {
            // Cancelling removes this very button, and the focus would be lost with it, so it
            // moves to the neighbour first. That needs the edit button to stay directly before
            // this one.
            if (editButton instanceof HTMLElement) editButton.focus();
            edit.cancel();
          }}
        >
          Cancel
        </Button>
      )}
    </>
  );
}
