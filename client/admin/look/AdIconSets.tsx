/*
 * Lets the administrator preview one of two image styles and save it for the app. `saved` is the
 * style in use and `chosen` the one looked at; the save button works only while they differ.
 * `window.ZMIconSet` does the preview, the save and the way back, while the galleries build their
 * addresses from `chosen` and so load its files directly.
 */
import { useEffect, useState } from "react";
import { messageOf } from "../../common/texts";
import type { IconSetVersion } from "../../common/window";
import { Button } from "../../kit/buttons/Button";
import { ChoiceCards } from "../../kit/fields/ChoiceCards";
import { Notice } from "../../kit/notice/Notice";
import { SaveBar } from "../parts/SaveBar";
import "./look.css";
import { AD_ART_NAMES, AD_ICON_NAMES, IMAGE_STYLES } from "./tables";

/**
 * The slash is part of the result, so that v1, which has no folder of its own, leaves no stray one
 * in the address.
 */
const folderOf = (style: IconSetVersion) => (style === "v2" ? "v2/" : "");
/**
 * "match" gives `art/match.webp` in v1 and `art/v2/match.webp` in v2.
 */
const artOf = (style: IconSetVersion) => (name: string) => `art/${folderOf(style)}${name}.webp`;
/**
 * "copy" gives `img/icons/zm-copy-128.webp` in v1 and `img/icons/v2/zm-copy-128.webp` in v2.
 */
const iconOf = (style: IconSetVersion) => (name: string) => `img/icons/${folderOf(style)}zm-${name}-128.webp`;

/** Chooses whether the app shows its images as drawings or in the second style. Choosing one tries it on this page. */
export function AdIconSets() {
  const [saved, setSaved] = useState<IconSetVersion>(() => window.ZMIconSet?.saved() ?? "v1");
  const [chosen, setChosen] = useState(saved);
  const [saving, setSaving] = useState(false);
  const [error, setError] = useState("");
  const [done, setDone] = useState("");

  useEffect(() => {
    let open = true;
    // What the choice started from, kept to tell an untouched choice from a changed one when the
    // reply comes. If it was v1 and the reply is v2, a choice that is still v1 moves to v2.
    const before = window.ZMIconSet?.saved() ?? "v1";
    void window.ZMIconSet?.refresh().then((style) => {
      if (!open) return;
      setSaved(style);
      // Who has chosen meanwhile keeps their choice.
      setChosen((current) => (current === before ? style : current));
    });
    return () => {
      open = false;
      // Takes off a preview that was not saved, as the page around this screen wears it too.
      window.ZMIconSet?.restore();
    };
  }, []);

  function choose(style: IconSetVersion) {
    // `saved` stays as it is; the difference between the two is what enables the save button.
    setChosen(style);
    setDone("");
    window.ZMIconSet?.preview(style);
  }

  async function save() {
    const switcher = window.ZMIconSet;
    if (!switcher) return;
    setSaving(true);
    setError("");
    setDone("");
    try {
      setSaved(await switcher.save(chosen));
      setDone("Saved. Open pages update automatically; new pages use this version.");
    } catch (failure) {
      setError(messageOf(failure, "The image version could not be saved."));
      // Only the page goes back to the saved style. `chosen` stays, so the save button remains
      // enabled for another try.
      switcher.restore();
    }
    setSaving(false);
  }

  const shown = chosen.toUpperCase();
  return (
    <>
      <h3>Image style</h3>
      <p className="dim">
        Choose a version to preview it throughout this page, then save it for the app. V1 preserves the original
        drawings. V2 uses rendered workplace scenes in Zelmora colors.
      </p>
      <Notice>{error}</Notice>
      <Notice kind="good">{done}</Notice>
      <ChoiceCards
        hideLabel
        columns
        label="Image version"
        name="zm-icon-version"
        options={IMAGE_STYLES.map(({ id, label, detail }) => ({
          value: id,
          title: label,
          text: id === saved ? `${detail} · In use` : detail,
          picture: <img className="look-style" data-zm-icon-fixed="" src={artOf(id)("match")} alt="" />,
        }))}
        value={chosen}
        disabled={saving}
        onChoose={choose}
      />
      <Gallery label={`${shown} artwork preview`} names={AD_ART_NAMES} addressOf={artOf(chosen)} />
      <h3>Icons</h3>
      <Gallery small label={`${shown} small image preview`} names={AD_ICON_NAMES} addressOf={iconOf(chosen)} />
      <SaveBar>
        <Button variant="coral" disabled={chosen === saved} busy={saving} onClick={() => void save()}>
          {saving ? "Saving…" : chosen === saved ? "In use" : "Save"}
        </Button>
      </SaveBar>
    </>
  );
}

interface GalleryProps {
  label: string;
  names: readonly string[];
  /**
   * Gets a bare name and gives the address of its image, with the style already settled by the
   * caller.
   */
  addressOf: (name: string) => string;
  small?: boolean;
}

/** Images that keep their style whatever the page around them wears. Their names are those of files. */
function Gallery({ label, names, addressOf, small }: GalleryProps) {
  // The caption puts a space before a capital that follows a small letter, so "zmEditing" reads
  // "zm Editing"; names with hyphens stay as they are.
  return (
    <ul className={small ? "look-gallery small" : "look-gallery"} aria-label={label}>
      {names.map((name) => (
        <li key={name}>
          <img data-zm-icon-fixed="" src={addressOf(name)} alt="" loading="lazy" decoding="async" />
          <span translate="no">{name.replace(/([a-z])([A-Z])/g, "$1 $2")}</span>
        </li>
      ))}
    </ul>
  );
}
