/*
 * Renders parsed fields as a list, one row per field. A field's status is both the key into STATUS
 * and the class of its row.
 */
import type { AtsParseMap } from "../../../core/contract/ats";
import { Icon } from "../../kit/icons";
import "./parse-map.css";

/**
 * Looked up without a fallback, so a status with no entry here would throw while rendering.
 */
const STATUS = {
  read: { word: "Read", mark: <Icon.check width="13" /> },
  partial: { word: "Partly read", mark: "!" },
  missing: { word: "Not found", mark: <Icon.x width="13" /> },
};

/** What a system gets out of the file, field by field. */
export function ZmParseMap({ map }: { map: AtsParseMap | null | undefined }) {
  // Null, undefined and a map without a fields array render nothing; an empty array still gives
  // the section its heading.
  if (!Array.isArray(map?.fields)) return null;
  return (
    <section className="parse-map" aria-label="What a system pulls out of this file">
      <header>
        <h3>What a system pulls out of this file</h3>
        <p className="dim">{map.summary}</p>
      </header>
      <ul>
        {map.fields.map(({ id, label, status, detail, fix }) => (
          <li key={id} className={status}>
            <span className="mark" aria-hidden="true">
              {STATUS[status].mark}
            </span>
            <div>
              <strong>{label}</strong> <em>{STATUS[status].word}</em>
              <p className="dim">{detail}</p>
              {status !== "read" && fix && <p>{fix}</p>}
            </div>
          </li>
        ))}
      </ul>
    </section>
  );
}
