import { useEffect } from "react";
import { TweakColor, TweakRadio, TweakSection, TweakSlider } from "../kit/tweaks/controls";
import { TweaksPanel } from "../kit/tweaks/TweaksPanel";
import { useTweaks } from "../kit/tweaks/use-tweaks";
import { TWEAK_DEFAULTS, tweakVariables } from "./design-tweaks";

const ACCENTS = ["#e8543f", "#2f6df0", "#1f8a5b", "#6b54e0", "#111111"];
const CORNERS = ["rounded", "sharp"];

/** The sign-in and the meeting take the panel off the page for a while; the values last as long as the page. */
let latest = TWEAK_DEFAULTS;

/** The design controls that a host frame can switch on; they act on the whole page. */
export default function Tweaks() {
  const [tweaks, setTweak] = useTweaks(latest);

  useEffect(() => {
    latest = tweaks;
    for (const [name, value] of Object.entries(tweakVariables(tweaks))) {
      document.documentElement.style.setProperty(name, value);
    }
  }, [tweaks]);

  return (
    <TweaksPanel>
      <TweakSection label="Brand">
        <TweakColor
          label="Accent"
          value={tweaks.accent}
          options={ACCENTS}
          onChange={(accent) => setTweak({ accent: String(accent) })}
        />
        <TweakRadio
          label="Corners"
          value={tweaks.corners}
          options={CORNERS}
          onChange={(corners) => setTweak({ corners: corners === "sharp" ? "sharp" : "rounded" })}
        />
      </TweakSection>
      <TweakSection label="Match score">
        <TweakSlider
          label="Score size"
          value={tweaks.scoreSize}
          min={40}
          max={76}
          step={2}
          unit="px"
          onChange={(scoreSize) => setTweak({ scoreSize })}
        />
      </TweakSection>
    </TweaksPanel>
  );
}
