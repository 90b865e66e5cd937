/*
 * Shows the cover letter for typing, writing, saving and choosing its photo, with the sentences
 * that a language model wrote listed below it. The text and the actions all come from the `Letter`
 * object and none are held here. That lets ResultView show `WordedLetter` a second time, outside
 * this tab, with both places following the same letter.
 */
import type { TailoringRun } from "../../../core/contract/tailoring";
import { useLang } from "../../common/lang";
import { s } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { TextArea } from "../../kit/fields/TextArea";
import { Card, Row } from "../../kit/page/layout";
import type { Letter } from "./use-letter";

export function LetterTab({ run: { job, doc, portrait }, letter }: { run: TailoringRun; letter: Letter }) {
  // The letter wears the résumé's photo until it gets another.
  const photoShown = portrait || doc.identity.photo;
  // The hook gives two parts that belong together: `chooser` has to be rendered, as it is in the
  // row below, and `choose` is what the button calls.
  const photo = useFileChooser({ accept: "image/*", label: "Photo", onFile: letter.takePhoto });
  // The dictionary knows "Saved" as a bookmark.
  const saved = useLang() === "en" ? "Saved" : "Changes saved";
  // Writing is the main action only while there is no text. The second button reads as saved when
  // there is text and nothing is unsaved; with an empty letter it keeps the caption "Save
  // changes", even while it is disabled.
  const actions = (
    <>
      <Button
        small
        variant={letter.hasText ? undefined : "primary"}
        icon="sparkle"
        busy={letter.isWriting}
        onClick={letter.write}
      >
        {letter.hasText ? "Write it again" : "Write the cover letter"}
      </Button>
      <Button small busy={letter.isSaving} disabled={!letter.isUnsaved} onClick={letter.save}>
        {letter.hasText && !letter.isUnsaved ? saved : "Save changes"}
      </Button>
    </>
  );
  // An empty company name gets the general title. The field is read-only while the letter is being
  // written, so that typing does not run into the text that is on its way.
  return (
    <Card title={job.company ? `Cover letter for ${job.company}` : "Cover letter for this job"} actions={actions}>
      <TextArea
        label="Cover letter"
        hideLabel
        rows={8}
        placeholder="Write the cover letter, then change anything you like."
        readOnly={letter.isWriting}
        value={letter.text}
        onChange={letter.setText}
      />
      <WordedLetter letter={letter} />
      <Row justify="space-between">
        <p className="tl-note">When you download, choose the resume alone or with this letter in front of it.</p>
        <Row gap={2}>
          {photoShown && <img className="tl-portrait" src={photoShown} alt="" />}
          {photo.chooser}
          <Button small icon="user" onClick={photo.choose}>
            {photoShown ? "Change photo" : "Add a photo"}
          </Button>
        </Row>
      </Row>
    </Card>
  );
}

/** Its sentences that a language model wrote. */
export function WordedLetter({ letter }: { letter: Letter }) {
  // With no sentences from a model there is nothing to check, and the offer to write without it
  // goes too.
  if (!letter.worded.length) return null;
  // Each sentence stands with its facts, so that the two can be compared. `translate="no"` asks
  // translation tools to leave both as they are, since a translated sentence is not the one that
  // goes out.
  return (
    <details className="tl-worded">
      <summary>{`A language model wrote ${letter.worded.length} sentence${s(letter.worded.length)} of this letter. Check them.`}</summary>
      {letter.worded.map(({ text, facts }) => (
        <div key={text}>
          <p translate="no">{text}</p>
          <ul className="dim" translate="no">
            {facts.map((fact) => (
              <li key={fact}>{fact}</li>
            ))}
          </ul>
        </div>
      ))}
      <Button small busy={letter.isWriting} onClick={letter.writeByRules}>
        Write it without the model
      </Button>
    </details>
  );
}
