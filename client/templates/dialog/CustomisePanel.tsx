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

const FONTS = RT_FONT_GROUPS.flatMap(([group, fonts]) =>
  fonts.map((id) => ({ group, value: id, label: RT_FONTS[id][0], isName: true })),
);

/** One control for each field of the shown design that a person may change. */
export function CustomisePanel({ id, doc, choice }: { id: string; doc: ResumeDoc; choice: DesignChoice }) {
  const { shown, customised, selection } = choice;
  // What lies below the first section is drawn after the gallery, in a frame of its own.
  const isWhole = useAfterPaint(useAfterPaint());
  return (
    <section id={id} className="rtd-tune" aria-label="Customize resume design">
      {CONTROL_SECTIONS.slice(0, isWhole ? undefined : 1).map(({ title, controls }) => (
        <fieldset key={title}>
          <legend>{title}</legend>
          {controls
            .filter(({ isShown }) => isShown?.(shown, doc) ?? true)
            .map((control) => (
              <DesignControl
                key={control.path}
                control={control}
                value={rtGet(shown, control.path)}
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
  value: unknown;
  onChange: (value: string | number) => void;
}

function DesignControl({ control, value, onChange }: DesignControlProps) {
  const { label } = control;
  const text = String(value);
  switch (control.kind) {
    case "font":
      return <Select label={label} options={FONTS} value={text} onChange={onChange} />;
    case "list": {
      // A design may wear a style that is not for choosing.
      const isListed = control.options.some((option) => option.value === value);
      const options = [
        ...(isListed ? [] : [{ value: text, label: "As designed", disabled: true }]),
        ...control.options,
      ];
      return <Select label={label} options={options} value={text} onChange={onChange} />;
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
