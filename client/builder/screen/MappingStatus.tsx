/*
 * Shows how a resume's text was understood. While the data is null a spinner stands there; after
 * that come the word count, a pill for each listed field and the section names. Both states share
 * one status element, so assistive technology can announce the change from waiting to result.
 */
import type { ResumeData } from "../../../core/contract/builder";
import { classNames } from "../../common/class-names";
import { s } from "../../common/texts";
import { Row } from "../../kit/page/layout";
import { Spinner } from "../../kit/progress/Spinner";

/**
 * A field whose id is not listed here gets no pill. The pills keep the order of `fields`, not of
 * this list.
 */
const SHOWN_FIELDS = ["name", "email", "phone", "roles", "education", "skills", "certifications", "languages"];

/**
 * Looked up by a field's status without a fallback, so a new status needs an entry here before it
 * can be drawn.
 */
const STATUS = {
  read: { word: "found", tint: "green" },
  partial: { word: "check", tint: "amber" },
  missing: { word: "missing", tint: "" },
};

/** What was recognised in the text; null while that is being found out. */
export function MappingStatus({ data }: { data: ResumeData | null }) {
  return (
    <div className="zmb-mapped" role="status">
      {data ? (
        <Precheck {...data.precheck} />
      ) : (
        <Row gap={2}>
          <Spinner />
          <span>Reading and mapping your resume...</span>
        </Row>
      )}
    </div>
  );
}

/**
 * Without recognised sections the last paragraph turns into a sentence of its own instead of an
 * empty list.
 */
function Precheck({ words, fields, recognizedSections }: ResumeData["precheck"]) {
  return (
    <>
      <Row justify="space-between" gap={2}>
        <b>Resume mapped for the previews</b>
        <span className="dim num">{`${words} word${s(words)}`}</span>
      </Row>
      <Row as="ul" gap={1}>
        {fields
          .filter(({ id }) => SHOWN_FIELDS.includes(id))
          .map(({ id, label, status, detail }) => (
            <li key={id} className={classNames("pill", STATUS[status].tint)} title={detail}>
              <span>
                <span>{label}</span>: <span>{STATUS[status].word}</span>
              </span>
            </li>
          ))}
      </Row>
      <p className="dim">
        {recognizedSections.length ? (
          <>
            <span>Mapped sections:</span> <span translate="no">{recognizedSections.join(", ")}</span>
          </>
        ) : (
          "No standard section headings found. Your original text remains available for the build."
        )}
      </p>
    </>
  );
}
