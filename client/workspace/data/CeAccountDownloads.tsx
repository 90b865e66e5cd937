/*
 * Lists the person's documents with the time each has left, and offers a ZIP package for download.
 * The documents are fetched once on mounting; until the reply comes a loading text stands in their
 * place, and the download part is drawn only when there is at least one. Each line works out its
 * own remaining days, while a single warning below speaks for the document with the fewest.
 */
import { useEffect, useState } from "react";
import type { KeptDocument } from "../../../core/contract/workspace";
import { ceApi } from "../../access/ce-api";
import { classNames } from "../../common/class-names";
import { localDate, sayNow, useLang } from "../../common/lang";
import type { Go } from "../../common/screens";
import { whenPublished } from "../../common/surface";
import { oneOrMany } from "../../common/texts";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Notice } from "../../kit/notice/Notice";
import { Card, Row, Stack } from "../../kit/page/layout";
import { useWork } from "../parts/use-work";
import "./data.css";
import { KeptUntil } from "./KeptUntil";
import { ceDaysLeft, WARNING_DAYS } from "./keep-period";

/** The account page's list of the person's documents, with the day until which each is kept. */
export function CeAccountDownloads({ go }: { go: Go }) {
  // `null` means the reply is still awaited, an empty array that there is nothing to list. A
  // failed request ends as an empty array too, so the loading text does not stay.
  const [documents, setDocuments] = useState<KeptDocument[] | null>(null);
  useEffect(() => {
    // The rest of the account page says so when the backend is out of reach.
    ceApi("ce_documents").then(
      (reply) => setDocuments(reply.documents),
      () => setDocuments([]),
    );
  }, []);

  return (
    <Card title="Your documents and downloads" className="ac-card">
      <p className="ac-note dim">
        We keep what you make for one year from the day it was created, then delete it for good — the documents, the
        resume you uploaded and its page images. Download anything you want to keep before then.
      </p>
      {documents?.length ? (
        <Downloads documents={documents} go={go} />
      ) : (
        <p role="status">
          {documents ? "Nothing yet. Your documents will appear here once you make them." : "Loading…"}
        </p>
      )}
    </Card>
  );
}

/**
 * Expects at least one document, which the caller checks: the smallest number of days is taken
 * over the list, and `Math.min` of nothing is `Infinity`.
 */
function Downloads({ documents, go }: { documents: readonly KeptDocument[]; go: Go }) {
  const [error, setError] = useState("");
  const [result, setResult] = useState("");
  const { busy, attempt } = useWork(setError);

  const download = () =>
    attempt(async () => {
      // Clears the previous message first. Otherwise a second attempt that fails would leave the
      // success of the first beside its error.
      setResult("");
      // The function that builds the package is not imported but asked for by its published name,
      // and only when the button is pressed.
      const ceDownloadPackage = await whenPublished("ceDownloadPackage");
      setResult(resultOf(await ceDownloadPackage()));
    });

  // With 300, 12 and 90 days left the warning is about the 12.
  return (
    <>
      <Stack as="ul" gap={3}>
        {documents.map((document) => (
          <DocumentLine key={document.id} {...document} />
        ))}
      </Stack>
      <ZmInfo icon="download">
        One ZIP for the resume you have open: the original, the ATS and recruiter resume PDFs, the tailored resumes with
        their cover letters, the interview cards, the LinkedIn analysis and one report with every analysis.
      </ZmInfo>
      <Row gap={2}>
        <Button variant="coral" busy={busy} onClick={download}>
          {busy ? "Preparing your package…" : "Download package (ZIP)"}
        </Button>
        <Button onClick={() => go("career")}>Open my documents</Button>
      </Row>
      <Notice kind="warn">{warningOf(Math.min(...documents.map(({ created_at }) => ceDaysLeft(created_at))))}</Notice>
      <Notice kind="info">{result}</Notice>
      <Notice>{error}</Notice>
    </>
  );
}

function DocumentLine({ title, kind, created_at, resume }: KeptDocument) {
  // No value is taken from the call. `sayNow` and `localDate` are plain calls whose texts change
  // only when the line renders again, so the line has to follow the language itself.
  useLang();
  return (
    <li className={classNames("ce-kept", ceDaysLeft(created_at) <= WARNING_DAYS && "soon")}>
      <Icon.file />
      <strong translate="no">{title || kind}</strong>
      <span>
        {resume && <span translate="no">{`${resume} · `}</span>}
        <span translate="no">{sayNow("Made {n}", { n: localDate(created_at) })}</span>
        {" · "}
        <KeptUntil since={created_at} />
      </span>
    </li>
  );
}

/**
 * An empty text means no warning. The order matters: a document past its year is also below the
 * limit, so it has to be caught before the sentences that count days. 0 and less give the first
 * sentence, 1 the singular, and 30 the plural.
 */
function warningOf(left: number): string {
  if (left > WARNING_DAYS) return "";
  if (left <= 0) return "Something here is past its year and will be deleted on the next sweep.";
  return oneOrMany(
    left,
    "Something here has 1 day left. Download it now if you want to keep it.",
    `Something here has ${left} days left. Download it now if you want to keep it.`,
  );
}

/**
 * Nothing inside is settled first, whatever was skipped. After that `inside` alone picks singular
 * or plural, since the wording for `skipped` fits one as well as many: 5 and 2 give “Downloaded 5
 * items; 2 could not be added this time”.
 */
function resultOf({ inside, skipped }: { inside: number; skipped: number }): string {
  if (!inside) return "Nothing is ready yet, so the archive would be empty.";
  if (!skipped) return oneOrMany(inside, "Downloaded 1 item.", `Downloaded ${inside} items.`);
  return oneOrMany(
    inside,
    `Downloaded 1 item; ${skipped} could not be added this time — contents.md says which.`,
    `Downloaded ${inside} items; ${skipped} could not be added this time — contents.md says which.`,
  );
}
