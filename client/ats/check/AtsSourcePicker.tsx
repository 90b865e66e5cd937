import { useId, useState } from "react";
import type { AtsSources } from "../../../core/contract/ats";
import { type AtsSourceOption, sourceOptions } from "./grades";

interface PickerProps {
  sources: AtsSources;
  busy: boolean;
  onCheck: (option: AtsSourceOption) => void;
  onUpload: () => void;
}

/** The résumés that can be checked without uploading them again. */
export function AtsSourcePicker({ sources, busy, onCheck, onUpload }: PickerProps) {
  const group = useId();
  const [key, setKey] = useState("");
  const options = sourceOptions(sources);
  const chosen = options.find((option) => option.key === key) ?? options[0];
  if (!chosen) return null;
  return (
    <div className="ats-picker">
      <div role="radiogroup" aria-label="Resume to check">
        {options.map((option) => (
          <label className="tick" key={option.key}>
            <input
              type="radio"
              name={group}
              value={option.key}
              checked={option === chosen}
              disabled={busy}
              onChange={() => setKey(option.key)}
            />
            <span>
              <strong>{option.title}</strong>
              <span className="dim">
                {option.name && <span translate="no">{`${option.name} — `}</span>}
                <span>{option.what}</span>
              </span>
            </span>
          </label>
        ))}
      </div>
      <div className="ats-picker-actions">
        <button type="button" className="btn btn-coral" disabled={busy} onClick={() => onCheck(chosen)}>
          Check this resume
        </button>
        <button type="button" className="link" disabled={busy} onClick={onUpload}>
          Upload a different PDF
        </button>
      </div>
    </div>
  );
}
