import { toggled } from "../../../common/toggled";
import { LANGUAGE_OPTIONS } from "../../../kit/career/vocabulary";
import { Icon } from "../../../kit/icons";
import type { Languages } from "../target";
import "./parts.css";

interface Props<Value> {
  /** Read out only. */
  label: string;
  /** A label that `isName` is the same in every language. */
  options: readonly { value: Value; label: string; isName?: boolean }[];
  pressed: readonly string[];
  onPress: (value: Value) => void;
}

/** A few short answers, of which the chosen ones stay down. */
export function Toggles<Value extends string>({ label, options, pressed, onPress }: Props<Value>) {
  return (
    <fieldset className="wz-toggles" aria-label={label}>
      {options.map(({ value, label: text, isName }) => (
        <button
          key={value}
          type="button"
          className="chip"
          aria-pressed={pressed.includes(value)}
          onClick={() => onPress(value)}
        >
          {pressed.includes(value) && <Icon.check />}
          <span translate={isName ? "no" : undefined}>{text}</span>
        </button>
      ))}
    </fieldset>
  );
}

/** The list keeps the order of choosing, and its last language stays. */
export function WzLangChoices({ langs, setLangs }: { langs: Languages; setLangs: (langs: Languages) => void }) {
  function press(code: Languages[0]) {
    const [main, ...others] = toggled(langs, code);
    if (main) setLangs([main, ...others]);
  }
  return <Toggles label="Languages" options={LANGUAGE_OPTIONS} pressed={langs} onPress={press} />;
}
