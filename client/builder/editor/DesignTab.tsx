/*
 * Offers the look of a résumé in one of two forms, chosen by its variant. An ATS résumé gets
 * direct controls for colours, fonts, text size and headings, which are merged into its theme. Any
 * other résumé gets the name of its template, a way to browse for another, and its photo. Both
 * forms write through editing.change with a function of the latest document, and photo failures
 * are reported through editing.tell.
 */
import type { ResumeDoc, ResumeTheme } from "../../../core/contract/resume";
import { withPhoto } from "../../../core/pages/photo";
import { rtTemplateOf } from "../../../core/pages/worn-design";
import { localDecimals } from "../../common/lang";
import { messageOf } from "../../common/texts";
import { resizeImageFile } from "../../intake/pictures";
import { Button } from "../../kit/buttons/Button";
import { useFileChooser } from "../../kit/drop-zone/use-file-chooser";
import { ColourField } from "../../kit/fields/ColourField";
import { Select } from "../../kit/fields/Select";
import { Slider } from "../../kit/fields/Slider";
import { Switch } from "../../kit/fields/Switch";
import { ZmInfo } from "../../kit/notes/ZmInfo";
import { Columns, Row, Stack } from "../../kit/page/layout";
import { ceShapePhoto } from "../../templates/imaging/portrait";
import { isAts, withTheme } from "./changes";
import type { Editing } from "./editing";

const PHOTO_SIDE_PX = 900;
/**
 * Spread into the slider as its props: from 8.5 to 12 in steps of 0.1 there are 35 steps.
 */
const TEXT_SIZE = { min: 8.5, max: 12, step: 0.1 };
/**
 * Shown while the theme has no fontSize. It is not written to the document until somebody moves
 * the slider.
 */
const USUAL_TEXT_SIZE = 10;

/**
 * The keys are fields of the theme, read as theme[key] and written back as { [key]: colour }. With
 * "as const" they keep their literal types, which that lookup needs.
 */
const COLOURS = [
  { key: "text", label: "Text" },
  { key: "muted", label: "Secondary text" },
  { key: "accent", label: "Accent and lines" },
] as const;
const FONTS = [
  { value: "sans", label: "Sans serif" },
  { value: "serif", label: "Serif" },
] as const;
const ALIGNMENTS = [
  { value: "left", label: "Left" },
  { value: "center", label: "Centre" },
] as const;

interface Props {
  doc: ResumeDoc;
  editing: Editing;
  onBrowse: () => void;
}

export function DesignTab({ doc, editing, onBrowse }: Props) {
  // A theme may be missing, and AtsLook destructures it, hence the empty object. withTheme lays
  // the changed setting over the latest theme, so the other settings survive.
  if (isAts(doc)) {
    return <AtsLook theme={doc.theme ?? {}} set={(look) => editing.change((latest) => withTheme(latest, look))} />;
  }
  const { name, description } = rtTemplateOf(doc);
  return (
    <>
      <Stack gap={3}>
        <h3>Template</h3>
        <p>
          <b>{name}</b>
          {description && ". "}
          {description && <span>{description}</span>}
        </p>
        <Button icon="grid" onClick={onBrowse}>
          Browse and customize templates
        </Button>
        <p className="de-note">
          Layout, colours, fonts, heading markers, skill bars, dates and photo shape are all in the template, and every
          change shows on your resume straight away.
        </p>
      </Stack>
      <Photo photo={doc.identity.photo} editing={editing} />
    </>
  );
}

function Photo({ photo, editing }: { photo: string | null | undefined; editing: Editing }) {
  // Serves both a new picture and Remove, which passes an empty string; the row above then shows
  // "No photo". The photo goes into the document that the change is handed, not into one
  // remembered from before the picture was read, so words typed meanwhile are kept.
  const set = (picture: string) => editing.change((doc) => withPhoto(doc, picture));

  async function onFile(file: File) {
    // Clears the message of an earlier attempt, which would otherwise still stand beside a picture
    // that worked.
    editing.tell({ error: "" });
    try {
      // The picture is resized first and then shaped to a square, and set runs only after both
      // have succeeded. If either fails, the document keeps the photo it had and the error is
      // shown instead.
      set(await ceShapePhoto(await resizeImageFile(file, PHOTO_SIDE_PX), "square"));
    } catch (failure) {
      editing.tell({ error: messageOf(failure, "The photo couldn't be read.") });
    }
  }
  const { chooser, choose } = useFileChooser({ accept: "image/*", label: "Photo", onFile });

  return (
    <Stack gap={3} className="de-block">
      <h3>Photo</h3>
      <Row>
        {photo ? (
          // biome-ignore lint/a11y/noRedundantAlt: it is what a résumé calls this picture
          <img className="de-photo" src={photo} alt="Your photo" />
        ) : (
          <span className="de-photo">No photo</span>
        )}
        <Button small icon="upload" onClick={choose}>
          {photo ? "Replace" : "Add photo"}
        </Button>
        {photo && (
          <Button small variant="ghost" icon="trash" onClick={() => set("")}>
            Remove
          </Button>
        )}
        {chooser}
      </Row>
    </Stack>
  );
}

function AtsLook({ theme, set }: { theme: ResumeTheme; set: (look: ResumeTheme) => void }) {
  // These defaults only fill the controls; set sends just the one setting that was touched. A
  // theme of {} therefore shows sans fonts, size 10 and a left-aligned name while storing none of
  // them. A missing headingRule likewise counts as a line under the headings, because only "none"
  // switches it off, and a missing colour shows as black.
  const { headingFont = "sans", bodyFont = "sans", fontSize = USUAL_TEXT_SIZE, nameAlign = "left" } = theme;
  return (
    <>
      <ZmInfo icon="file">
        ATS resumes stay in one column without a photo, so application systems read them correctly. You can change the
        font, size and colours here. Designed templates belong to the recruiter resume — ask for one of those if you
        want a layout to choose from.
      </ZmInfo>
      <Columns least={110} gap={3}>
        {COLOURS.map(({ key, label }) => (
          <ColourField
            key={key}
            label={label}
            value={theme[key] ?? "#000000"}
            onChange={(colour) => set({ [key]: colour })}
          />
        ))}
      </Columns>
      <Columns least={140} gap={3}>
        <Select
          label="Heading font"
          options={FONTS}
          value={headingFont}
          onChange={(font) => set({ headingFont: font })}
        />
        <Select label="Body font" options={FONTS} value={bodyFont} onChange={(font) => set({ bodyFont: font })} />
      </Columns>
      <Slider
        label="Text size"
        {...TEXT_SIZE}
        value={fontSize}
        shown={`${localDecimals(fontSize, 1)} pt`}
        onChange={(size) => set({ fontSize: size })}
      />
      <Switch
        label="Uppercase headings"
        checked={Boolean(theme.headingUppercase)}
        onChange={(headingUppercase) => set({ headingUppercase })}
      />
      <Switch
        label="Line under headings"
        checked={theme.headingRule !== "none"}
        onChange={(on) => set({ headingRule: on ? "underline" : "none" })}
      />
      <Select
        label="Name alignment"
        options={ALIGNMENTS}
        value={nameAlign}
        onChange={(side) => set({ nameAlign: side })}
      />
    </>
  );
}
