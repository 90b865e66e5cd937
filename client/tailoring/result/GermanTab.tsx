import { useState } from "react";
import type { ActionReply } from "../../../core/contract/actions/all";
import { cvApi } from "../../access/cv-api";
import { Button } from "../../kit/buttons/Button";
import { Card, Row } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import { downloadGerman } from "./download";
import type { CopyProps } from "./props";
import { TlPaper } from "./TlPaper";

export function GermanTab({ run: { generatedCvId, portrait }, setError }: CopyProps) {
  const [german, setGerman] = useState<ActionReply<"translate">>();
  const making = useWork(setError, "The translation failed.");
  const saving = useWork(setError);
  const translate = async () => setGerman(await cvApi("translate", { generatedCvId, targetLanguage: "de", portrait }));
  return (
    <>
      <Card title="German version">
        <p>The tailored resume in German, with the headings and dates that are usual in Germany.</p>
        <Row gap={2}>
          <Button small icon="globe" busy={making.busy} onClick={() => making.attempt(translate)}>
            {german ? "Make it again" : "Make the German version"}
          </Button>
          {german && (
            <Button
              small
              icon="download"
              busy={saving.busy}
              onClick={() => saving.attempt(() => downloadGerman(german.cv))}
            >
              Download (PDF)
            </Button>
          )}
        </Row>
      </Card>
      {german && <TlPaper html={german.html} />}
    </>
  );
}
