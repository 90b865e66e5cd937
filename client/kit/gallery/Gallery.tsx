/*
 * Builds one page that shows the parts of the kit in use. A single list of sections feeds both the
 * navigation at the top and the content below, so the two have the same entries in the same order.
 * At the end the page is mounted into the element with the id "root".
 */
import { type ReactNode, StrictMode } from "react";
import { createRoot } from "react-dom/client";
import "../kit.css";
import "../buttons/button-sets.css";
import { ButtonSetSamples, ButtonStates } from "./buttons";
import { DialogSamples, DrawingSamples, EditArtSamples } from "./dialogs";
import "./gallery.css";
import { ChoiceSamples, DropZoneSamples, FieldSamples } from "./fields";
import { IconSamples } from "./icons";
import { MediaSamples } from "./media";
import { CompareSample, NoteSamples } from "./notes";
import { PartSamples } from "./parts";
import { ProgressSamples, StateSamples } from "./states";
import {
  DisclosureSamples,
  FrameSamples,
  SidePanelSamples,
  StepperSamples,
  TableSamples,
  TabSamples,
} from "./structure";
import { TokenSamples } from "./tokens";
import { TweakSamples } from "./tweaks";

/**
 * One entry of the page: what the navigation calls it, the line under its heading, and the samples
 * themselves.
 */
interface Section {
  /**
   * Serves as the React key, as the link's target and as the stem of the heading's id, so it must
   * be unique in the list and fit for use in an address.
   */
  id: string;
  title: string;
  /**
   * Drawn as plain text, so component names and quotation marks in it appear as written.
   */
  lead: string;
  /**
   * An element, not a component: writing it in the list mounts nothing yet, and a sample's state
   * begins when `Gallery` is rendered.
   */
  samples: ReactNode;
}

/**
 * The order here is the order on the page and in the navigation. To add a section, add an entry;
 * no other place in this module has to know of it.
 */
const SECTIONS: Section[] = [
  {
    id: "tokens",
    title: "Paper, ink, coral",
    lead: "Warm grounds, one accent, one family in few sizes. Click a colour to copy its name.",
    samples: <TokenSamples />,
  },
  {
    id: "frame",
    title: "Page and layout",
    lead: "Page, PageHeader, PageAside, Card, Stack, Row and Columns. Every heading begins at the same place, and a screen needs no rules of its own for spacing.",
    samples: <FrameSamples />,
  },
  {
    id: "buttons",
    title: "Buttons",
    lead: "One coral button a view. 40 px high, 32 px small, every state from the same rule.",
    samples: <ButtonStates />,
  },
  {
    id: "button-sets",
    title: "Button sets",
    lead: "An administrator chooses the treatment for everybody. Hover and press them; “Wear it” dresses this whole page.",
    samples: <ButtonSetSamples />,
  },
  {
    id: "parts",
    title: "Small parts",
    lead: "Pills state, tags name, chips are chosen. Tint and words carry the meaning together.",
    samples: <PartSamples />,
  },
  {
    id: "fields",
    title: "Fields",
    lead: "Field, TextArea and Select. Label above, help below, the error where it happened.",
    samples: <FieldSamples />,
  },
  {
    id: "choices",
    title: "Choices",
    lead: "ChoiceCards, Tick, Switch and Segmented. Chosen is ink with a mark, focused a blue ring, wrong red with a sentence.",
    samples: <ChoiceSamples />,
  },
  {
    id: "drop-zone",
    title: "Drop zone",
    lead: "DropZone with useFileChooser. Hold a file above one, or press it.",
    samples: <DropZoneSamples />,
  },
  {
    id: "tabs",
    title: "Tabs",
    lead: "Tabs and TabPanel. One stop for the Tab key; the arrows go round.",
    samples: <TabSamples />,
  },
  {
    id: "stepper",
    title: "Steps",
    lead: "Stepper: a road to walk, or work to watch.",
    samples: <StepperSamples />,
  },
  {
    id: "table",
    title: "Table",
    lead: "Table: the first column names the row, numbers stand at the right edge.",
    samples: <TableSamples />,
  },
  {
    id: "disclosure",
    title: "More on request",
    lead: "Disclosure as a card, as rows of a list and inside a text.",
    samples: <DisclosureSamples />,
  },
  {
    id: "side-panel",
    title: "Side panel",
    lead: "SidePanel keeps the focus inside, closes with Escape and gives the focus back.",
    samples: <SidePanelSamples />,
  },
  {
    id: "states",
    title: "News, empty, failed",
    lead: "Notice and EmptyState. Every place says what is going on and what to do next.",
    samples: <StateSamples />,
  },
  {
    id: "progress",
    title: "Waiting",
    lead: "Progress, Spinner and Skeleton.",
    samples: <ProgressSamples />,
  },
  { id: "icons", title: "Icons", lead: "Click one to copy it.", samples: <IconSamples /> },
  {
    id: "dialogs",
    title: "Dialogs",
    lead: "The one modal dialog: first focus, Escape, Tab circle and a press beside it are built in.",
    samples: <DialogSamples />,
  },
  {
    id: "drawings",
    title: "Dialog drawings",
    lead: "Shown at once, replaced by the picture file when it has loaded.",
    samples: <DrawingSamples />,
  },
  {
    id: "edit-art",
    title: "Editing pictures",
    lead: "What a step of editing does, for dialogs and the writing assistant.",
    samples: <EditArtSamples />,
  },
  {
    id: "notes",
    title: "Notes",
    lead: "A remark in a box: what stays, what is open, what would be lost.",
    samples: <NoteSamples />,
  },
  {
    id: "compare",
    title: "Before and after",
    lead: "Drag the knob, click the track, or use the arrow keys.",
    samples: <CompareSample />,
  },
  {
    id: "media",
    title: "Pictures and films",
    lead: "The full-screen viewer opens on any element with data-media; clips play in place.",
    samples: <MediaSamples />,
  },
  {
    id: "tweaks",
    title: "Design tweaks",
    lead: "Shown only while a design host frames the page.",
    samples: <TweakSamples />,
  },
];

/**
 * Goes through the list twice, once for the links and once for the sections. For the id "tokens"
 * the link points to "#tokens", the section carries the id "tokens", and its heading carries
 * "tokens-title", which `aria-labelledby` refers to so that the section is named by its heading.
 * Changing one of these patterns means changing its partner too, or the link leads nowhere or the
 * section loses its name.
 */
function Gallery() {
  return (
    <>
      <header className="gal-top">
        <strong>Zelmora kit</strong>
        <nav aria-label="Sections">
          {SECTIONS.map(({ id, title }) => (
            <a key={id} href={`#${id}`}>
              {title}
            </a>
          ))}
        </nav>
      </header>
      <main className="wrap">
        <h1 className="gal-title">What every screen is made of</h1>
        {SECTIONS.map(({ id, title, lead, samples }) => (
          <section key={id} id={id} className="gal-section" aria-labelledby={`${id}-title`}>
            <h2 id={`${id}-title`}>{title}</h2>
            <p className="dim">{lead}</p>
            {samples}
          </section>
        ))}
      </main>
    </>
  );
}

/**
 * Looked up when the module runs, so the element has to be in the document by then.
 */
const root = document.getElementById("root");
// On a page without that element nothing is drawn and no error is thrown.
if (root) {
  // In development, `StrictMode` renders components twice and runs their effects one extra time,
  // so the samples have to bear being set up, torn down and set up again.
  createRoot(root).render(
    <StrictMode>
      <Gallery />
    </StrictMode>,
  );
}
