/*
 * Shows the appointment, the invitation, likely questions, matching résumé lines and stories, and
 * saves the same as a PDF. `notesFor` derives everything from the case on each render, and one
 * `notes` object feeds both the screen and the file, so the two cannot choose different questions
 * or stories. No copy is kept in state that could become outdated.
 */
import type { InterviewStage } from "../../../core/contract/interview";
import type { CaseInterview, OpportunityCaseDetail } from "../../../core/contract/opportunity";
import { useLang } from "../../common/lang";
import { Button } from "../../kit/buttons/Button";
import { Disclosure } from "../../kit/disclosure/Disclosure";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";
import { useRequests } from "../requests";
import { appointmentOf, type InterviewNotes, notesFor } from "./notes";
import { saveNotes } from "./notes-file";

interface Props {
  detail: OpportunityCaseDetail;
  /**
   * Passed beside `detail`, which has it too, because the parent has already checked that it
   * exists; here it needs no further test.
   */
  interview: CaseInterview;
  stage: InterviewStage;
}

/** Something to prepare with, from what the case knows already; it can be taken along as a file. */
export function Preparing({ detail, interview, stage }: Props) {
  // Depends on the stage and on the language, so switching either gives other questions, and
  // stories in that language are preferred where there are any.
  const notes = notesFor(detail, stage, useLang());
  // Separate from the requests of the panel around it: saving the PDF neither blocks the handoff
  // below nor puts its error there.
  const { busy, error, request } = useRequests();
  // Empty while no day is known. The line is then left out and the invitation starts unfolded,
  // since the date may stand in its text.
  const appointment = appointmentOf(interview);
  return (
    <Stack as="section" gap={4} aria-label="Prepare for the interview">
      <Row justify="space-between">
        <h3>Prepare for the interview</h3>
        <Button small icon="download" busy={busy} onClick={() => request(() => saveNotes(detail, interview, notes))}>
          Save as PDF
        </Button>
      </Row>
      <Notice>{error}</Notice>
      {appointment && (
        <p className="oc-when" translate="no">
          {appointment}
        </p>
      )}
      {interview.invitation && (
        <Disclosure title="What they wrote: day, place and whom you will meet" defaultOpen={!appointment}>
          <p className="oc-lines" translate="no">
            {interview.invitation}
          </p>
        </Disclosure>
      )}
      <Questions notes={notes} />
    </Stack>
  );
}

/**
 * A demand without résumé lines stays in the list with a prompt to think of an answer, so gaps are
 * visible. Parts of a story that are empty are dropped before joining: situation and result
 * without an action give two paragraphs, not a hole between them.
 */
function Questions({ notes: { questions, demands, stories } }: { notes: InterviewNotes }) {
  // Texts serve as keys. For demands and their lines this works because `notesFor` has removed
  // duplicates; that has to stay so if the lists are built differently.
  return (
    <>
      <h4>What they may ask you</h4>
      <ol className="oc-asked" translate="no">
        {questions.map(({ question }) => (
          <li key={question}>{question}</li>
        ))}
      </ol>
      {demands.length > 0 && (
        <>
          <h4>What the posting asks for, and your lines that answer it</h4>
          <ul className="oc-findings">
            {demands.map(({ demand, lines }) => (
              <li key={demand}>
                <strong translate="no">{demand}</strong>
                {lines.map((line) => (
                  <p key={line} translate="no">
                    {line}
                  </p>
                ))}
                {!lines.length && <p className="dim">Think about what you would say.</p>}
              </li>
            ))}
          </ul>
        </>
      )}
      {stories.length > 0 && (
        <>
          <h4>Your stories</h4>
          {stories.map(({ deliverableId, cardId, likelyQuestion, situation, action, result }) => (
            <Disclosure key={`${deliverableId}:${cardId}`} title={<span translate="no">{likelyQuestion}</span>}>
              <p className="oc-lines" translate="no">
                {[situation, action, result].filter(Boolean).join("\n\n")}
              </p>
            </Disclosure>
          ))}
        </>
      )}
    </>
  );
}
