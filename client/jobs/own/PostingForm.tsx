/*
 * Takes a posting from pasted text to a saved job. The text is sent to be read, the details found
 * appear as fields, and what the person types is kept apart and laid over them. One draft holds
 * text, found and typed, and goes to keepDraft whenever it changes. A saved posting is fetched
 * first, unless a draft of it was kept. Saving, discarding and deleting all end in leave, which
 * forgets the draft; events then tell the rest of the app about a saved or deleted posting.
 */
import { useEffect, useState } from "react";
import type { JobRecord } from "../../../core/contract/jobs";
import { ZMAuth } from "../../access/auth";
import { postWorkspace } from "../../access/workspace-request";
import { send } from "../../common/events";
import { messageOf } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Field } from "../../kit/fields/Field";
import { TextArea } from "../../kit/fields/TextArea";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Card, Columns, Row } from "../../kit/page/layout";
import { useFocusHeir } from "../../kit/use-focus-heir";
import { forgetSavedJobs } from "../saved-jobs";
import { toTailorOnSight } from "../tailoring";
import {
  captureOf,
  fieldsOf,
  forgetDraft,
  keepDraft,
  keptDraft,
  type PostingDraft,
  type PostingFields,
  startedDraft,
} from "./draft";

/** Nobody types so much at once: it was pasted, and can be read without being asked. */
const PASTED_CHARACTERS = 60;

/**
 * Kept outside the component so that it stays the same function. React calls a ref callback again
 * when it gets a new one, which would pull the focus back on each render.
 */
const takeFocus = (area: HTMLTextAreaElement | null) => area?.focus();

interface PostingFormProps {
  /** A saved one that is to be corrected; null for a new one. */
  job: JobRecord | null;
  /** There is a résumé to tailor. */
  hasResume: boolean;
  /** Somebody asked for the form, and has a posting at hand. */
  isWanted: boolean;
  /** The form has done its work, or is not wanted any more. */
  onClose: (() => void) | undefined;
}

/** A posting from anywhere: pasted, read, set right by the person, and from then on a job like any other. */
export function PostingForm({ job, hasResume, isWanted, onClose }: PostingFormProps) {
  // Null means that a saved posting has no kept draft and must still be fetched; a new posting has
  // a draft from the start.
  const [draft, setDraft] = useState<PostingDraft | null>(() => (job ? keptDraft(job) : startedDraft()));
  const [busy, setBusy] = useState<"reading" | "saving" | null>(null);
  const [error, setError] = useState("");
  const [titleMissing, setTitleMissing] = useState(false);
  /** What the details were found in. */
  const [readText, setReadText] = useState("");

  // What was read folds the text away, with the focus in it.
  const focusHeir = useFocusHeir();

  // Waits for a draft, so nothing is kept while a saved posting is still being fetched.
  useEffect(() => {
    if (draft) keepDraft(job, draft);
  }, [job, draft]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: fetched once; another posting has a form of its own
  useEffect(() => {
    // A kept draft goes before the saved version: fetching here would overwrite corrections that
    // were not saved yet.
    if (!job || draft) return;
    ZMAuth.ownJd(job.id).then(
      ({ job: saved }) => setDraft({ text: saved.description, found: fieldsOf(saved), typed: {} }),
      (failure) => setError(messageOf(failure, "This posting could not be opened.")),
    );
  }, []);

  const read = async (text: string) => {
    setBusy("reading");
    setError("");
    try {
      const found = fieldsOf(await postWorkspace("read_advert", { text }));
      // The person may have changed the text during the request, so details are taken only if it
      // is still the text that was sent. Typed stays as it is, and a second reading does not undo
      // the person's own corrections.
      setDraft((latest) => (latest?.text === text ? { ...latest, found } : latest));
      // "Read the text again" appears while the text differs from this. It starts empty, so the
      // button is also offered for a posting that was fetched or kept with its details.
      setReadText(text);
    } catch (failure) {
      setError(messageOf(failure, "The posting could not be read."));
    }
    setBusy(null);
  };

  // Runs after a save or a deletion as well as on "Discard". For a new posting the draft is
  // started afresh, because the form may stay on view when there is no onClose.
  const leave = () => {
    forgetDraft(job);
    if (!job) setDraft(startedDraft());
    onClose?.();
  };

  const save = async (whole: PostingDraft, isToTailor = false) => {
    const capture = captureOf(whole);
    // A title of blanks counts as missing. The check comes before busy is set and anything is
    // sent, so returning here leaves no button waiting.
    setTitleMissing(!capture.title?.trim());
    if (!capture.title?.trim()) return;
    setBusy("saving");
    setError("");
    try {
      const saved = job ? await ZMAuth.correctOwnJd(job.id, capture) : await ZMAuth.importOwnJd(capture);
      // Reached only when the request succeeded; a failure skips it, and the draft stays as the
      // message below promises.
      leave();
      // Set before the events go out, so that the mark is in place when listeners hear that the
      // job is to be opened.
      if (isToTailor) toTailorOnSight.set(saved.job.id);
      send("zm:ownjd-updated");
      send("zm:ownjd-open", saved.job);
    } catch (failure) {
      setError(messageOf(failure, "The posting could not be saved. Your text is still here."));
    }
    setBusy(null);
  };

  // While a saved posting is being fetched the error is empty; if that fails it holds the message,
  // and the form does not appear.
  if (!draft) return <Notice>{error}</Notice>;
  const { text, found } = draft;
  // Tailoring is offered for new postings only. It then takes the main button, and plain adding
  // moves to a second one.
  const canTailor = hasResume && !job;
  // Only typed grows, and found stays as it was read, because Found needs it to tell which details
  // the text lacked.
  const type = (typed: Partial<PostingFields>) => setDraft({ ...draft, typed: { ...draft.typed, ...typed } });
  // One element for two places: open until details are found, then folded away below them.
  const whole = (
    <TextArea
      ref={isWanted && !job && !found ? takeFocus : undefined}
      label="The whole posting"
      hideLabel={found !== null}
      hint={found ? undefined : "From any site, an email or a chat. Paste all of it: we find what matters."}
      rows={7}
      value={text}
      onChange={(next) => {
        // The draft gets the new text before reading starts, since read drops its result when the
        // draft holds another text.
        setDraft({ ...draft, text: next });
        // Judged by growth: going from 0 to 60 characters starts a reading, going from 500 to 559
        // does not.
        if (next.length - text.length >= PASTED_CHARACTERS) void read(next);
      }}
    />
  );
  return (
    <Card {...focusHeir} title={job ? "Correct this posting" : "Add a posting of your own"}>
      {!found && whole}
      {found && (
        <>
          <Found fields={{ ...found, ...draft.typed }} found={found} titleMissing={titleMissing} onType={type} />
          <Disclosure look="row" title="The whole posting">
            {whole}
          </Disclosure>
        </>
      )}
      <Notice>{error}</Notice>
      <Row>
        {found ? (
          <>
            <Button
              variant="coral"
              busy={busy === "saving"}
              disabled={busy !== null}
              onClick={() => void save(draft, canTailor)}
            >
              {canTailor ? "Tailor my resume for this job" : job ? "Save the changes" : "Add this job"}
            </Button>
            {canTailor && (
              <Button disabled={busy !== null} onClick={() => void save(draft)}>
                Add this job
              </Button>
            )}
          </>
        ) : (
          <Button variant="coral" busy={busy === "reading"} disabled={!text.trim()} onClick={() => void read(text)}>
            Read the posting
          </Button>
        )}
        {found && text !== readText && (
          <Button busy={busy === "reading"} disabled={!text.trim()} onClick={() => void read(text)}>
            Read the text again
          </Button>
        )}
        {(text || onClose) && (
          <Button variant="link" onClick={leave}>
            {job ? "Leave it as it was" : "Discard"}
          </Button>
        )}
        {job && <DeletePosting job={job} onDeleted={leave} />}
      </Row>
    </Card>
  );
}

interface FoundProps {
  /**
   * The details found with the person's typing laid over them, which is what the inputs show.
   */
  fields: PostingFields;
  /**
   * The details as they were read, without the typing; they decide which questions are asked.
   */
  found: PostingFields;
  titleMissing: boolean;
  onType: (typed: Partial<PostingFields>) => void;
}

/** Each detail as the job will carry it. What the text does not tell is asked for. */
function Found({ fields, found, titleMissing, onType }: FoundProps) {
  // Counts the lines that are not blank: "SQL", an empty line and "Excel" make 2.
  const asks = fields.skills.split("\n").filter((line) => line.trim()).length;
  /** Its line stays once the field is filled: nothing below moves while somebody types. */
  const lack = (field: "title" | "company" | "location" | "skills", question: string) => {
    // Goes by what was read, not by what the field holds now. A detail that the text gave has no
    // hint, even after the person empties it; one that it lacked shows the question until
    // something is typed.
    if (found[field]) return undefined;
    return fields[field].trim() ? "Filled in by you." : question;
  };
  return (
    <>
      <Notice kind="info" reveal>
        This is how we understand it. Set right what is not.
      </Notice>
      <Columns least={220}>
        <Field
          label="Job title"
          value={fields.title}
          onChange={(title) => onType({ title })}
          hint={lack("title", "The text does not say it clearly. What is the job called?")}
          error={titleMissing && !fields.title.trim() ? "Every job needs a title." : undefined}
          maxLength={300}
        />
        <Field
          label="Employer"
          value={fields.company}
          onChange={(company) => onType({ company })}
          hint={lack("company", "We found no employer in the text. Do you know who it is?")}
          maxLength={300}
        />
        <Field
          label="Place"
          value={fields.location}
          onChange={(location) => onType({ location })}
          hint={fields.remote ? undefined : lack("location", "We found no place in the text. Where is the job?")}
          maxLength={300}
        />
        <Field
          label="Link to the posting"
          type="url"
          inputMode="url"
          value={fields.url}
          onChange={(url) => onType({ url })}
          maxLength={4_000}
        />
      </Columns>
      <Tick
        label="The work can be done from anywhere"
        checked={fields.remote}
        onChange={(remote) => onType({ remote })}
      />
      <Disclosure
        look="row"
        title="What the job asks for"
        tag={asks ? String(asks) : undefined}
        defaultOpen={!found.skills}
      >
        <TextArea
          label="What the job asks for"
          hideLabel
          rows={6}
          value={fields.skills}
          onChange={(skills) => onType({ skills })}
          hint={
            found.skills
              ? "One a line. Your resume is compared with these."
              : lack("skills", "We found no skills in the text. Which does the job ask for?")
          }
        />
      </Disclosure>
    </>
  );
}

/**
 * Asks in a dialog before it deletes. The dialog stays open when the request fails and shows the
 * reason, so the person can try again or cancel.
 */
function DeletePosting({ job, onDeleted }: { job: JobRecord; onDeleted: () => void }) {
  const [asking, setAsking] = useState(false);
  const [error, setError] = useState("");
  const remove = async () => {
    try {
      // Has to succeed first: on a failure the steps below are skipped, and the saved mark and the
      // draft stay.
      await ZMAuth.deleteOwnJd(job.id);
      forgetSavedJobs([job.id]);
      send("zm:ownjd-updated");
      onDeleted();
    } catch (failure) {
      setError(messageOf(failure, "The posting could not be deleted."));
    }
  };
  return (
    <>
      <Button variant="link" onClick={() => setAsking(true)}>
        Delete this posting
      </Button>
      {asking && (
        <ZmDialog
          title="Delete this posting?"
          onClose={() => setAsking(false)}
          actions={
            <>
              <Button onClick={() => setAsking(false)}>Cancel</Button>
              <Button variant="danger" onClick={() => void remove()}>
                Delete
              </Button>
            </>
          }
        >
          <p>Its text and its score go. What you wrote for this job stays.</p>
          <Notice>{error}</Notice>
        </ZmDialog>
      )}
    </>
  );
}
