/*
 * Fills empty answers from a file the person already has, and never over words they wrote
 * themselves. A chosen and a dropped file both go through `take`, which reads the file to text,
 * sends it with the questions to `ce_answers_from_text`, and merges the reply through `fillable`.
 * The box shows a bar, a drop zone or a note on the outcome; `change` moves between them and keeps
 * the focus inside. Errors appear under the drop zone, which stays open for another try.
 */
import { useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { ceApi } from "../../../access/ce-api";
import { CE_MAX_UPLOAD } from "../../../access/upload";
import { sayNow } from "../../../common/lang";
import { oneOrMany } from "../../../common/texts";
import { ceReadFile } from "../../../intake/read-file";
import { Button } from "../../../kit/buttons/Button";
import { DropZone } from "../../../kit/drop-zone/DropZone";
import { useFileChooser } from "../../../kit/drop-zone/use-file-chooser";
import { Icon } from "../../../kit/icons";
import { ZmInfo } from "../../../kit/notes/ZmInfo";
import { Notice } from "../../../kit/notice/Notice";
import { useWork } from "../../../workspace/parts/use-work";
import type { Answers, ReviewQuestion, SetAnswers } from "../answers";
import { fillable } from "./questions";
import "./upload.css";

/** The name of the file that an answer was read from, by the key of its question. */
export type UploadMarks = Readonly<Record<string, string>>;

interface Props {
  questions: readonly ReviewQuestion[];
  answers: Answers;
  setAnswers: SetAnswers;
  /**
   * Gets a mark for each answer that this file filled, not for those kept. It is called with an
   * empty record when nothing was filled.
   */
  onImported?: (marks: UploadMarks) => void;
}

interface Note {
  isGood: boolean;
  title: string;
  text: string;
}

const ACCEPT = ".pdf,.docx,.csv,.txt,.png,.jpg,.jpeg,.webp";
const KINDS = ["PDF", "JPG", "PNG", "TXT"];

/**
 * Expects at least one filled answer. With 2 filled and none kept, the sentence about the person's
 * own answers is left out; with 1 filled and 1 kept it reads "1 answer filled in from mail.txt,
 * and 1 you had already written was left alone".
 */
function filledText(filled: number, kept: number, name: string): string {
  const count = oneOrMany(filled, "1 answer", `${filled} answers`);
  if (!kept) return `${count} filled in from ${name}. Read them through — they are treated as facts.`;
  return oneOrMany(
    kept,
    `${count} filled in from ${name}, and 1 you had already written was left alone. Read them through — they are treated as facts.`,
    `${count} filled in from ${name}, and ${kept} you had already written were left alone. Read them through — they are treated as facts.`,
  );
}

/**
 * The order of the cases matters: one filled answer is enough for the first note, whatever was
 * kept. 0 filled and 2 kept is still good news, and only 0 and 0 gives the warning, with the
 * reply's summary if it has one.
 */
function noteOn(filled: number, kept: number, name: string, summary = ""): Note {
  if (filled) return { isGood: true, title: "Filled in from your file", text: filledText(filled, kept, name) };
  if (kept) {
    const text = `What ${name} answers, you have answered already. Your own words stay as they are.`;
    return { isGood: true, title: "Nothing left to fill in", text };
  }
  return { isGood: false, title: "Nothing matched", text: summary || "Nothing was matched safely." };
}

/** Fills the empty answers from a mail, a note or a PDF in which the person has given them already. */
export function WzAnswersUpload(props: Props) {
  const [isOpen, setOpen] = useState(false);
  const [doing, setDoing] = useState("");
  const [error, setError] = useState("");
  const [note, setNote] = useState<Note>();
  const { attempt } = useWork(setError);
  const box = useRef<HTMLDivElement>(null);

  // What is typed while the file is read must stay as well.
  const latest = useRef(props);
  // Without a dependency list this runs after every render of this component, so the ref holds the
  // newest props.
  useEffect(() => {
    latest.current = props;
  });

  async function fillFrom(file: File) {
    // Checked before the file is read. What is thrown here or below ends up in `error` through
    // `attempt`.
    if (file.size > CE_MAX_UPLOAD) throw new Error("That file is over 8 MB. Export a smaller PDF, or paste the text.");
    setDoing(sayNow("Reading {n}", { n: file.name }));
    const { text } = await ceReadFile(file);
    setDoing("Matching your answers to the questions");
    const reply = await ceApi("ce_answers_from_text", { text, questions: [...props.questions] });

    // Taken after both waits: the `props` of this call date from the render in which the file was
    // picked, and would miss what was typed since.
    const { questions, answers, setAnswers, onImported } = latest.current;
    const { filled, kept } = fillable(questions, answers, reply.answers);
    const keys = Object.keys(filled);
    // Sifted a second time, against the answers the setter holds at that moment. The first pass
    // gives the counts for the note; this one protects an answer that is not in `latest` yet.
    setAnswers((last) => ({ ...last, ...fillable(questions, last, filled).filled }));
    onImported?.(Object.fromEntries(keys.map((key) => [key, file.name])));
    setNote(noteOn(keys.length, kept, file.name, reply.summary));
    change(false);
  }

  // The progress text is cleared out here because a throw would skip a last line in `fillFrom`,
  // and the zone would stay busy.
  const take = (file: File) => attempt(() => fillFrom(file)).then(() => setDoing(""));
  const { chooser, choose } = useFileChooser({ accept: ACCEPT, label: "File with your answers", onFile: take });

  /** The pressed button goes with its face; the focus must not leave the dialog with it. */
  function change(opens: boolean) {
    // Has to be asked before the redraw, since a removed button no longer holds the focus.
    const hadFocus = box.current?.contains(document.activeElement);
    // Drawn at once, so that the query below finds the new face and not the old one. Only opening
    // drops the note; closing after an upload must leave it standing.
    flushSync(() => {
      if (opens) setNote(undefined);
      setError("");
      setOpen(opens);
    });
    if (hadFocus) box.current?.querySelector("button")?.focus();
  }

  return (
    <div ref={box} className="lay-stack wz-upload">
      {chooser}
      {isOpen && (
        <>
          <Zone doing={doing} onChoose={choose} onFile={take} />
          <Notice reveal>{error}</Notice>
          <Button variant="link" disabled={Boolean(doing)} onClick={() => change(false)}>
            I'll type them in
          </Button>
        </>
      )}
      {note && (
        <>
          <div role="status">
            <ZmInfo tone={note.isGood ? "good" : "warn"} icon={note.isGood ? "check" : "file"} title={note.title}>
              {note.text}
            </ZmInfo>
          </div>
          <Button variant="link" onClick={() => change(true)}>
            Upload another file
          </Button>
        </>
      )}
      {!isOpen && !note && (
        <button type="button" className="wz-upload-bar" onClick={() => change(true)}>
          <Icon.upload />
          <strong>Answered these somewhere already?</strong>{" "}
          <span>Upload the mail, note or PDF and we put each answer with its question.</span>
        </button>
      )}
    </div>
  );
}

/**
 * Non-empty `doing` text means busy, and serves as both title and label of the zone.
 */
function Zone({ doing, ...taking }: { doing: string; onChoose: () => void; onFile: (file: File) => void }) {
  if (doing) {
    const hint = "We read the file, then put each answer with the question it belongs to.";
    return <DropZone busy title={doing} label={doing} hint={hint} {...taking} />;
  }
  return (
    <DropZone
      title="Drop your answers here"
      overTitle="Drop to upload"
      label="Upload your answers. Drop a file here, or press Enter to choose one"
      hint={
        <>
          or <u>choose a file</u> from your device, up to 8 MB. Questions you have already answered stay as they are.
        </>
      }
      kinds={KINDS}
      {...taking}
    />
  );
}
