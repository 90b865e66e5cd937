import { type ReactNode, StrictMode } from "react";
import { createRoot } from "react-dom/client";
import "../kit.css";
import "../button-sets.css";
import { ButtonSetSamples, ButtonStates } from "./buttons";
import { DialogSamples, DrawingSamples, EditArtSamples } from "./dialogs";
import "./gallery.css";
import { IconSamples } from "./icons";
import { MediaSamples } from "./media";
import { CompareSample, NoteSamples } from "./notes";
import { FieldSamples, PartSamples, StateSamples } from "./parts";
import { TokenSamples } from "./tokens";
import { TweakSamples } from "./tweaks";

interface Section {
  id: string;
  title: string;
  lead: string;
  samples: ReactNode;
}

const SECTIONS: Section[] = [
  {
    id: "tokens",
    title: "Paper, ink, coral",
    lead: "Warm grounds, one accent, one family in few sizes. Click a colour to copy its name.",
    samples: <TokenSamples />,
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
    id: "states",
    title: "Empty, waiting, failed",
    lead: "Every place says what is going on and what to do next.",
    samples: <StateSamples />,
  },
  {
    id: "fields",
    title: "Fields",
    lead: "Label above, help below, the error where it happened.",
    samples: <FieldSamples />,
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

const root = document.getElementById("root");
if (root) {
  createRoot(root).render(
    <StrictMode>
      <Gallery />
    </StrictMode>,
  );
}
