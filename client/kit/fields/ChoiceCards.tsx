import { type ReactNode, useId } from "react";
import { Icon, type IconName } from "../icons";
import "./choice-cards.css";
import { type FieldTexts, useFieldTexts } from "./FieldFrame";
import "./tick.css";

export interface Choice<Value> {
  value: Value;
  title: ReactNode;
  /** What follows from choosing it. */
  text?: ReactNode;
  icon?: IconName;
  /** In place of an icon. */
  picture?: ReactNode;
  /** A word beside the title: "Recommended". */
  tag?: string;
  /** A small button beside the card, for what else can be done with it. */
  action?: ReactNode;
  disabled?: boolean;
}

interface ChoiceCardsProps<Value> extends FieldTexts {
  hideLabel?: boolean;
  /** Lists of the same name are one group: only one card of them all is chosen. */
  name?: string;
  options: readonly Choice<Value>[];
  /** The chosen one; a list where several can be chosen. */
  value: Value | readonly Value[] | undefined;
  /** Hears the card that was pressed. Where several can be chosen, a press on a chosen one asks to drop it. */
  onChoose: (value: Value) => void;
  /** Side by side as far as they fit. */
  columns?: boolean;
  disabled?: boolean;
}

/** A few options that each need a line of explanation. They are radio buttons or tick boxes, with their keys. */
export function ChoiceCards<Value extends string>(props: ChoiceCardsProps<Value>) {
  const { label, hideLabel, options, value, onChoose, columns, disabled } = props;
  const ownName = useId();
  const { name = ownName } = props;
  const { control, message } = useFieldTexts(props);
  const several = typeof value === "object";
  return (
    <fieldset className="choices" role={several ? undefined : "radiogroup"} disabled={disabled} {...control}>
      <legend className={hideLabel ? "sr-only" : "field-label"}>{label}</legend>
      <div className={columns ? "choice-list side-by-side" : "choice-list"}>
        {options.map((option) => {
          const Drawing = option.icon && Icon[option.icon];
          const card = (
            <label className="choice" key={option.value}>
              {option.picture ?? (Drawing && <Drawing />)}
              <span className="choice-text">
                <strong>{option.title}</strong> {option.tag && <span className="pill green">{option.tag}</span>}
                {option.text && <span className="dim">{option.text}</span>}
              </span>
              <input
                type={several ? "checkbox" : "radio"}
                className="tick-box"
                name={name}
                value={option.value}
                checked={several ? value.includes(option.value) : value === option.value}
                disabled={option.disabled}
                onChange={() => onChoose(option.value)}
              />
            </label>
          );
          // Inside the label, the button would take its presses.
          return option.action ? (
            <div className="choice-row" key={option.value}>
              {card}
              {option.action}
            </div>
          ) : (
            card
          );
        })}
      </div>
      {message}
    </fieldset>
  );
}
