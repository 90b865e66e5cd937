import type { AtsParseMap } from "../../../core/contract/ats";
import { localNumber, sayNow, useLang } from "../../common/lang";
import { Icon } from "../../kit/icons";
import "./parse-map.css";

const STATUS = {
  read: { word: "Read", mark: <Icon.check width="14" /> },
  partial: { word: "Partly read", mark: "!" },
  missing: { word: "Not found", mark: <Icon.x width="13" /> },
};

/** The details that end in the résumé's own words: an address, or a line in quotation marks. */
const QUOTING = [/^(Found )(\S+)(\.)$/, /^([^"]+")(.+)("\.)$/s];

const YEARS = /\d+\.\d(?= years)/;

/** The words of a résumé stay as they are: whoever looks for "Berlin, Germany" in it finds no "Berlin, Deutschland". */
function Detail({ text }: { text: string }) {
  useLang();
  const [, before, own, after] = QUOTING.map((pattern) => pattern.exec(text)).find(Boolean) ?? [];
  if (!own) return <p className="dim">{text.replace(YEARS, (years) => localNumber(Number(years)))}</p>;
  return (
    <p className="dim" translate="no">
      {sayNow(`${before}{n}${after}`, { n: own })}
    </p>
  );
}

/** What a system gets out of the file, field by field. */
export function ZmParseMap({ map }: { map: AtsParseMap | null | undefined }) {
  if (!Array.isArray(map?.fields)) return null;
  return (
    <section className="parse-map" aria-label="What a system pulls out of this file">
      <header>
        <h3>What a system pulls out of this file</h3>
        <p className="dim">{map.summary}</p>
      </header>
      <div className="strip" aria-hidden="true">
        {map.fields.map(({ id, status }) => (
          <i key={id} className={status} />
        ))}
      </div>
      <ul>
        {map.fields.map(({ id, label, status, detail, fix }) => (
          <li key={id} className={status}>
            <span className="mark" aria-hidden="true">
              {STATUS[status].mark}
            </span>
            <div>
              <p className="name">
                <strong>{label}</strong> <em>{STATUS[status].word}</em>
              </p>
              <Detail text={detail} />
              {status !== "read" && fix && <p>{fix}</p>}
            </div>
          </li>
        ))}
      </ul>
    </section>
  );
}
