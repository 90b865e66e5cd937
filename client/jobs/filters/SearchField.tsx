import { Icon } from "../../kit/icons";
import "../parts/quiet-button.css";

export function SearchField({ text, onType }: { text: string; onType: (text: string) => void }) {
  return (
    <div className="jobs-search">
      <Icon.search />
      <input
        className="input"
        aria-label="Search jobs by title, company or skill"
        placeholder="Search title, company or skill"
        enterKeyHint="search"
        value={text}
        onChange={({ currentTarget }) => onType(currentTarget.value)}
      />
      {text && (
        <button type="button" className="quiet-button" aria-label="Clear search" onClick={() => onType("")}>
          <Icon.x />
        </button>
      )}
    </div>
  );
}
