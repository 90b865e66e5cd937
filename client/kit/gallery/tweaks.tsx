/*
 * Shows the tweak controls, bound to one values object from useTweaks. Each control reads one key
 * and writes it back through the setter, and the reset button passes the whole set of defaults at
 * once. The palette is the exception: its value is fixed and its handler does nothing, so choosing
 * another one changes no state here.
 */
import {
  TweakButton,
  TweakColor,
  TweakNumber,
  TweakRadio,
  TweakSection,
  TweakSelect,
  TweakSlider,
  TweakText,
  TweakToggle,
} from "../tweaks/controls";
import "../tweaks/tweaks.css";
import { useTweaks } from "../tweaks/use-tweaks";

/**
 * The keys are the names that the handlers below pass to the setter, so a key renamed here has to
 * be renamed there too.
 */
const DEFAULTS = {
  accent: "#e8543f",
  corners: "rounded",
  size: 56,
  gap: 1,
  photo: true,
  headline: "Mara Lind",
  font: "Archivo",
};

export function TweakSamples() {
  // The setter is called in two forms: set("gap", 2) for one key and set(DEFAULTS) for several.
  // The accent goes through String because a colour control also deals in lists of colours, as the
  // palette does, while this key holds one string.
  const [values, set] = useTweaks(DEFAULTS);
  return (
    <div className="card gal-tweaks">
      <div className="twk-body">
        <TweakSection label="Brand">
          <TweakColor
            label="Accent"
            value={values.accent}
            options={["#e8543f", "#2f6df0", "#1f8a5b", "#ffffff"]}
            onChange={(accent) => set("accent", String(accent))}
          />
          <TweakColor
            label="Palette"
            value={["#1c1b19", "#e8543f", "#f4cd68"]}
            options={[
              ["#1c1b19", "#e8543f", "#f4cd68"],
              ["#eaeefa", "#2b5fce", "#1c7a50"],
            ]}
            onChange={() => {}}
          />
          <TweakRadio
            label="Corners"
            value={values.corners}
            options={["rounded", "sharp"]}
            onChange={(corners) => set("corners", corners)}
          />
        </TweakSection>
      </div>
      <div className="twk-body">
        <TweakSection label="Everything else">
          <TweakSlider
            label="Score size"
            value={values.size}
            min={40}
            max={76}
            unit="px"
            onChange={(size) => set("size", size)}
          />
          <TweakNumber
            label="Gap"
            value={values.gap}
            step={0.1}
            max={4}
            unit="em"
            onChange={(gap) => set("gap", gap)}
          />
          <TweakToggle label="Photo" value={values.photo} onChange={(photo) => set("photo", photo)} />
          <TweakText label="Headline" value={values.headline} onChange={(headline) => set("headline", headline)} />
          <TweakSelect
            label="Font"
            value={values.font}
            options={["Archivo", "Manrope", "IBM Plex Sans", "Source Serif"]}
            onChange={(font) => set("font", font)}
          />
          <TweakButton label="Reset" secondary onClick={() => set(DEFAULTS)} />
        </TweakSection>
      </div>
    </div>
  );
}
