/*
 * Stops the person with a warning that names the findings and offers two ways on. It keeps no
 * state: the caller supplies the findings, decides what both buttons do and takes the notice away
 * by passing null.
 */
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Row, Stack } from "../../kit/page/layout";

interface Props {
  /** What looks confidential; nothing shows without. */
  warnings: readonly string[] | null;
  /**
   * Goes to the button that continues; “Edit first” gets no busy state.
   */
  busy?: boolean;
  onContinue: () => void;
  onCancel: () => void;
}

/** The stop before material that looks confidential is processed. */
export function CeSensitiveWarning({ warnings, busy, onContinue, onCancel }: Props) {
  // An empty list is truthy and still shows the notice.
  if (!warnings) return null;
  return (
    <Notice kind="warn" reveal>
      <Stack gap={2}>
        <strong>Possible confidential content found</strong>
        <p>
          {"Your material has not been used yet. We noticed: "}
          <strong>{warnings.join(", ")}</strong>
          {". Remove passwords, keys, customer data, internal URLs and other people's personal data before continuing."}
        </p>
        <Row gap={2}>
          <Button small onClick={onCancel}>
            Edit first
          </Button>
          <Button small variant="primary" busy={busy} onClick={onContinue}>
            I've checked it — continue
          </Button>
        </Row>
      </Stack>
    </Notice>
  );
}
