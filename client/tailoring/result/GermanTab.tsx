/*
 * Asks the service for a German version of the copy, shows it and offers it as a PDF. The reply is
 * kept in this component alone and feeds the rest of the tab: `cv` the download, `untranslated`
 * and `worded` the remarks, `html` the page. There is no editing of single sentences: to keep an
 * original, the whole translation is requested again with that text in `without`.
 */
import { useState } from "react";
import type { ActionReply } from "../../../core/contract/actions/all";
import { cvApi } from "../../access/cv-api";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row } from "../../kit/page/layout";
import { useWork } from "../../workspace/parts/use-work";
import { downloadGerman } from "./download";
import type { CopyProps } from "./props";
import { TlPaper } from "./TlPaper";

export function GermanTab({ run: { generatedCvId, portrait }, setError }: CopyProps) {
  // Undefined until the first reply. It is replaced only when a new one has arrived, so a failed
  // attempt leaves the earlier version on the page.
  const [german, setGerman] = useState<ActionReply<"translate">>();
  // Two separate states, so that making and saving each show as busy on their own buttons.
  const making = useWork(setError, "The translation failed.");
  const saving = useWork(setError);
  // The original texts that the present version was told to leave untranslated.
  const [without, setWithout] = useState<string[]>([]);
  // The list is stored after the reply, so it matches the version shown. With "A" kept, pressing
  // the button at "B" sends both; if that fails, the list still holds "A" alone. "Make it again"
  // sends an empty list and so gives up what was kept before.
  async function translate(kept: string[]) {
    setGerman(await cvApi("translate", { generatedCvId, targetLanguage: "de", portrait, without: kept }));
    setWithout(kept);
  }
  // The lists are tested with `length > 0`, because React would print a bare 0 on the page.
  return (
    <>
      <Card title="German version">
        <p>The tailored resume in German, with the headings and dates that are usual in Germany.</p>
        <Row gap={2}>
          <Button small icon="globe" busy={making.busy} onClick={() => making.attempt(() => translate([]))}>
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
        {german && german.untranslated.length > 0 && (
          <Notice kind="info">
            {german.untranslated.length === 1
              ? "1 text stays in your own language, because no safe translation came. Change it before you send this."
              : `${german.untranslated.length} texts stay in your own language, because no safe translation came. Change them before you send this.`}
          </Notice>
        )}
        {german && german.worded.length > 0 && (
          <details className="tl-worded">
            <summary>A language model translated this. Have somebody who knows German read it.</summary>
            {german.worded.map(({ original, text }) => (
              <div key={original}>
                <p translate="no">{text}</p>
                <p className="dim" translate="no">
                  {original}
                </p>
                <Button
                  small
                  variant="ghost"
                  busy={making.busy}
                  onClick={() => making.attempt(() => translate([...without, original]))}
                >
                  Keep the original
                </Button>
              </div>
            ))}
          </details>
        )}
      </Card>
      {german && <TlPaper html={german.html} />}
    </>
  );
}
