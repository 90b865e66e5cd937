/*
 * Puts the label of a document's kind and its upper-cased language code, `de` as DE, above the
 * title, with code and title kept from translation.
 */
import type { Deliverable } from "../../../core/contract/deliverable";
import { CE_KIND_LABEL } from "../../kit/career/vocabulary";

/** A document's kind and language over its title. */
export function DocumentName({ del }: { del: Deliverable }) {
  return (
    <>
      <p className="upper dim">
        <span>{CE_KIND_LABEL[del.kind]}</span>
        <span translate="no">{` · ${del.language.toUpperCase()}`}</span>
      </p>
      <h2 translate="no">{del.title}</h2>
    </>
  );
}
