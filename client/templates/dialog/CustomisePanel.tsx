/*
 * Draws the customise column from the list of control sections, with no field written out by hand.
 * Each control names a path into the shown design: its value is read along that path, and a change
 * goes back through choice.set with the same path. The panel keeps no copy of the design, so
 * picking another template shows in all controls at once. Which controls appear depends on the
 * design, the résumé and its page count.
 */
import type { TemplateSpec } from "../../../core/contract/design";
import { RT_FONT_GROUPS, RT_FONTS } from "../../../core/contract/fonts";
import type { ResumeDoc } from "../../../core/contract/resume";
import { localNumber } from "../../common/lang";
import { useAfterPaint } from "../../common/use-after-paint";
import { Button } from "../../kit/buttons/Button";
import { ColourField } from "../../kit/fields/ColourField";
import { Select } from "../../kit/fields/Select";
import { Slider } from "../../kit/fields/Slider";
import { CONTROL_SECTIONS, type Control } from "./controls";
import { rtGet } from "./paths";
import type { DesignChoice } from "./use-design-choice";

/**
 * One flat list for the font menu; each entry keeps its group, and isName marks the label as a
 * name.
 */
const FONTS = RT_FONT_GROUPS.flatMap(([group, fonts]) =>
  fonts.map((id) => ({ group, value: id, label: RT_FONTS[id][0], isName: true })),
);

interface Props {
  id: string;
  doc: ResumeDoc;
  /** How many the résumé fills in the shown design. */
  pages: number;
  choice: DesignChoice;
}

/** One control for each field of the shown design that a person may change, and that changes something here. */
export function CustomisePanel({ id, doc, pages, choice }: Props) {
  const { shown, customised, selection } = choice;
  // What lies below the first section is drawn after the gallery, in a frame of its own.
  const isWhole = useAfterPaint(useAfterPaint());
  // Only the first section is drawn until isWhole turns true. A control without an isShown test is
  // always shown, and a section left with no controls is dropped below, heading included.
  const sections = CONTROL_SECTIONS.slice(0, isWhole ? undefined : 1).map(({ title, controls }) => ({
    title,
    controls: controls.filter(({ isShown }) => isShown?.(shown, doc, pages) ?? true),
  }));
  return (
    <section id={id} className="rtd-tune" aria-label="Customize resume design">
      {sections
        .filter(({ controls }) => controls.length > 0)
        .map(({ title, controls }) => (
          <fieldset key={title}>
            <legend>{title}</legend>
            {controls.map((control) => (
              <DesignControl
                key={control.path}
                {...{ control, doc }}
                design={shown}
                onChange={(value) => choice.set(control.path, value)}
              />
            ))}
          </fieldset>
        ))}
      {customised && (
        <Button wide icon="refresh" onClick={() => choice.pickByKey(selection)}>
          Undo changes
        </Button>
      )}
      <p className="rtd-note">
        Templates change the recruiter resume only. The ATS resume stays one plain column so application systems read it
        correctly.
      </p>
    </section>
  );
}

interface DesignControlProps {
  control: Control;
  design: TemplateSpec;
  doc: ResumeDoc;
  onChange: (value: string | number) => void;
}

function DesignControl({ control, design, doc, onChange }: DesignControlProps) {
  const { label } = control;
  // The path decides the type, which is not known here, so the text is what menus and the colour
  // field get, while the slider turns the value back into a number.
  const value = rtGet(design, control.path);
  const text = String(value);
  switch (control.kind) {
    case "font":
      return <Select label={label} options={FONTS} value={text} onChange={onChange} />;
    case "list": {
      // Some choices look like another one in this design or résumé; a control without shownAs
      // leaves each as it is.
      const shownAs = (one: unknown) => control.shownAs?.(one, design, doc) ?? one;
      // Of choices that come to the same one is enough.
      const offered = control.options.filter((option) => shownAs(option.value) === option.value);
      const worn = shownAs(value);
      // A design may wear a style that is not for choosing.
      const isListed = offered.some((option) => option.value === worn);
      // If the worn style is not on offer, a disabled entry with the raw value heads the list, so
      // the menu shows it and does not seem to have another one chosen.
      const options = [...(isListed ? [] : [{ value: text, label: "As designed", disabled: true }]), ...offered];
      return <Select label={label} options={options} value={isListed ? String(worn) : text} onChange={onChange} />;
    }
    case "colour":
      return <ColourField label={label} value={text} onChange={onChange} />;
    case "slider": {
      const { min, max, step, unit } = control;
      const number = Number(value);
      return <Slider {...{ label, min, max, step, onChange }} value={number} shown={`${localNumber(number)}${unit}`} />;
    }
  }
}
