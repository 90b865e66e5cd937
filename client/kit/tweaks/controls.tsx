/*
 * Builds the rows of a design panel: each control shows the value it is given and reports a change
 * through its callback, without keeping the value itself. A change is therefore seen only when the
 * caller passes the new value back in. Controls that are dragged hand the pointer to a watcher on
 * the window, so the drag goes on outside the element. At the end the whole set is published in
 * one object, as the module loads.
 */
import { type PointerEvent, type ReactNode, useState } from "react";
import "../../common/style-variables";
import { publish } from "../../common/surface";
import { followPointer } from "./follow-pointer";
import {
  type Bounds,
  fitsSegments,
  isLight,
  labelled,
  scrubbed,
  segmentAt,
  type TweakOption,
  within,
} from "./tweak-values";

/** What every control of a value takes. */
interface TweakProps<Value, Changed = Value> {
  label: string;
  value: Value;
  /**
   * Changed differs from Value where a control reports another type than it shows, as the select
   * does.
   */
  onChange: (value: Changed) => void;
}

export function TweakSection({ label, children }: { label: string; children?: ReactNode }) {
  return (
    <>
      <h3 className="twk-section">{label}</h3>
      {children}
    </>
  );
}

interface TweakRowProps {
  label: ReactNode;
  value?: ReactNode;
  inline?: boolean;
  children?: ReactNode;
}

/**
 * Only an undefined value is left out; 0 or an empty string still gets its element.
 */
export function TweakRow({ label, value, inline = false, children }: TweakRowProps) {
  return (
    <div className={inline ? "twk-row inline" : "twk-row"}>
      <div className="twk-label">
        <span>{label}</span>
        {value !== undefined && <span className="twk-value">{value}</span>}
      </div>
      {children}
    </div>
  );
}

interface TweakSliderProps extends TweakProps<number> {
  min?: number;
  max?: number;
  step?: number;
  unit?: string;
}

export function TweakSlider({ label, value, min = 0, max = 100, step = 1, unit = "", onChange }: TweakSliderProps) {
  return (
    <TweakRow label={label} value={`${value}${unit}`}>
      <input
        type="range"
        aria-label={label}
        value={value}
        min={min}
        max={max}
        step={step}
        onChange={(event) => onChange(event.target.valueAsNumber)}
      />
    </TweakRow>
  );
}

export function TweakToggle({ label, value, onChange }: TweakProps<boolean>) {
  return (
    <TweakRow label={label} inline>
      <button
        type="button"
        role="switch"
        className="twk-toggle"
        aria-label={label}
        aria-checked={value}
        onClick={() => onChange(!value)}
      />
    </TweakRow>
  );
}

/**
 * These kinds have a plain text form, which serves as React key and as option value. Two choices
 * with the same text, such as 1 and "1", could not be told apart.
 */
type Choice = string | number | boolean;

interface TweakChoiceProps<Value, Changed> extends TweakProps<Value, Changed> {
  options: readonly TweakOption<Value>[];
}

/**
 * A select element knows only text, so a choice of 2 is reported as "2". A caller that needs the
 * original type has to map it back, as TweakRadio does.
 */
export function TweakSelect<Value extends Choice>(props: TweakChoiceProps<Value, string>) {
  const { label, value, options, onChange } = props;
  return (
    <TweakRow label={label}>
      <select
        className="twk-field"
        aria-label={label}
        value={String(value)}
        onChange={(event) => onChange(event.target.value)}
      >
        {options.map(labelled).map((option) => (
          <option key={String(option.value)} value={String(option.value)}>
            {option.label}
          </option>
        ))}
      </select>
    </TweakRow>
  );
}

/** Segments side by side while their labels fit, else a list. */
export function TweakRadio<Value extends Choice>({ label, value, options, onChange }: TweakChoiceProps<Value, Value>) {
  const choices = options.map(labelled);
  const [dragging, setDragging] = useState(false);

  // Two labels may have up to 16 characters each and three up to 10. Any other number of segments
  // has a limit of 0, so four short labels already become a list.
  if (!fitsSegments(choices.map((choice) => choice.label))) {
    // Finds the choice whose text came back and reports its own value, so a number or boolean
    // keeps its type.
    const chosen = (text: string) => {
      const choice = choices.find((one) => String(one.value) === text);
      if (choice) onChange(choice.value);
    };
    return <TweakSelect label={label} value={value} options={options} onChange={chosen} />;
  }

  const press = (event: PointerEvent) => {
    // Read during the event, because currentTarget is no longer set when the later moves arrive.
    const track = event.currentTarget.getBoundingClientRect();
    // The closure keeps the value of the render in which the press began, so the last pick is
    // remembered here. Comparing with value instead would report the same segment on every move,
    // and would miss a drag back to the first one.
    let picked = value;
    const pick = ({ clientX }: { clientX: number }) => {
      // With three choices on a track 204 px wide, a pointer 150 px from its left edge gives
      // floor(148 / 200 * 3) = 2, the last. Beyond either end the nearest segment counts.
      const choice = choices[segmentAt(clientX - track.left, track.width, choices.length)];
      if (!choice || choice.value === picked) return;
      picked = choice.value;
      onChange(picked);
    };
    setDragging(true);
    // The press itself picks, so a plain click needs no move.
    pick(event);
    followPointer(pick, () => setDragging(false));
  };

  // A value that matches no choice gives -1, which becomes 0: the style then points at the first
  // segment, while no button is marked as pressed.
  const current = Math.max(
    0,
    choices.findIndex((choice) => choice.value === value),
  );
  return (
    <TweakRow label={label}>
      <fieldset
        className={dragging ? "twk-segments dragging" : "twk-segments"}
        aria-label={label}
        style={{ "--count": choices.length, "--current": current }}
        onPointerDown={press}
      >
        {choices.map((choice) => (
          <button
            key={String(choice.value)}
            type="button"
            aria-pressed={choice.value === value}
            // The press on the track has already picked; only a click from the keyboard is left.
            onClick={(event) => event.detail === 0 && choice.value !== value && onChange(choice.value)}
          >
            {choice.label}
          </button>
        ))}
      </fieldset>
    </TweakRow>
  );
}

export function TweakText({ label, value, placeholder, onChange }: TweakProps<string> & { placeholder?: string }) {
  return (
    <TweakRow label={label}>
      <input
        className="twk-field"
        aria-label={label}
        value={value}
        placeholder={placeholder}
        onChange={(event) => onChange(event.target.value)}
      />
    </TweakRow>
  );
}

interface TweakNumberProps extends TweakProps<number>, Bounds {
  step?: number;
  unit?: string;
}

/** A number field whose label can be dragged sideways. */
export function TweakNumber({ label, value, min, max, step = 1, unit = "", onChange }: TweakNumberProps) {
  // Every move is counted from the value at the press, with the whole travel: from 10 with a step
  // of 0.5, 7 px to the right give 13.5. Adding each move to the latest value would count the same
  // travel repeatedly.
  const scrub = (press: PointerEvent) => {
    press.preventDefault();
    followPointer((move) => onChange(scrubbed(value, move.clientX - press.clientX, step, { min, max })));
  };
  const handle = (
    <span className="twk-scrub" onPointerDown={scrub}>
      {label}
    </span>
  );
  // The label is an element here, so the input gets the plain text as its own name. Typed values
  // are held to the bounds on each change; an emptied field reads as 0, which a min of 5 turns
  // into 5.
  return (
    <TweakRow label={handle} inline>
      <span className="twk-number">
        <input
          type="number"
          className="twk-field"
          aria-label={label}
          value={value}
          min={min}
          max={max}
          step={step}
          onChange={(event) => onChange(within(Number(event.target.value), { min, max }))}
        />
        {unit && <span>{unit}</span>}
      </span>
    </TweakRow>
  );
}

type Colour = string | readonly string[];

const SWATCHES_MAX = 4;
/**
 * Compares content, since a palette may be an equal array but another object. "#FFF" equals
 * "#fff"; the order within a palette counts, and a single colour differs from a palette holding
 * just that one.
 */
const sameColour = (one: Colour, other: Colour) =>
  JSON.stringify(one).toLowerCase() === JSON.stringify(other).toLowerCase();

interface TweakColorProps extends TweakProps<Colour> {
  options?: readonly Colour[];
}

/** Chips of one colour or a palette each; without options the system's colour picker. */
export function TweakColor({ label, value, options, onChange }: TweakColorProps) {
  // The picker can show and report one colour only: a palette is shown by its first, and the
  // change comes back as a string.
  if (!options) {
    return (
      <TweakRow label={label} inline>
        <input
          type="color"
          aria-label={label}
          value={typeof value === "string" ? value : value[0]}
          onChange={(event) => onChange(event.target.value)}
        />
      </TweakRow>
    );
  }
  return (
    <TweakRow label={label}>
      <div className="twk-chips">
        {options.map((option) => {
          // Brings both forms to one shape. The first colour fills the chip and decides the tick's
          // colour; of the others at most four are drawn, so a palette of six shows five, while
          // name and tooltip list them all.
          const [first = "", ...others] = typeof option === "string" ? [option] : option;
          const chosen = sameColour(option, value);
          return (
            <button
              key={String(option)}
              type="button"
              aria-label={[first, ...others].join(", ")}
              title={[first, ...others].join(" · ")}
              aria-pressed={chosen}
              style={{ background: first, color: isLight(first) ? "#1c1b19" : "#fff" }}
              onClick={() => onChange(option)}
            >
              {others.length > 0 && (
                <span className="twk-swatches">
                  {others.slice(0, SWATCHES_MAX).map((colour) => (
                    <i key={colour} style={{ background: colour }} />
                  ))}
                </span>
              )}
              {chosen && "✓"}
            </button>
          );
        })}
      </div>
    </TweakRow>
  );
}

export function TweakButton(props: { label: string; onClick: () => void; secondary?: boolean }) {
  return (
    <button type="button" className={props.secondary ? "twk-button secondary" : "twk-button"} onClick={props.onClick}>
      {props.label}
    </button>
  );
}

/**
 * Both the published object and its type come from this one, so a control added here reaches both.
 */
const controls = {
  TweakSection,
  TweakRow,
  TweakSlider,
  TweakToggle,
  TweakRadio,
  TweakSelect,
  TweakText,
  TweakNumber,
  TweakColor,
  TweakButton,
};

/**
 * An interface cannot extend a typeof expression directly, so the type needs a name.
 */
type Controls = typeof controls;
declare module "../../common/surface" {
  interface Surface extends Controls {}
}
publish(controls);
