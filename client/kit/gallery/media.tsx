/*
 * Exercises the media viewer, the video players, the intro film and the workspace surface.
 * Recording a clip stores its URL in state, and that URL then reveals the viewer button and two
 * players, which all use the same recording. Opening the workspace returns an element, into which
 * React content is placed through a portal.
 */
import { useState } from "react";
import { createPortal } from "react-dom";
import { Button } from "../buttons/Button";
import { Field } from "../fields/Field";
import { ZmIntro } from "../players/ZmIntro";
import { ZmVideo } from "../players/ZmVideo";
import { ZMMedia } from "../viewer/viewer";
import { recordFilm } from "./sample-film";
import { samplePage } from "./sample-page";

/**
 * The images are built once when the module loads, as data URLs, so they need no request.
 */
const PAGES = [
  { title: "Coral", src: samplePage("#e8543f", "sans-serif") },
  { title: "Ink", src: samplePage("#1c1b19", "serif") },
  { title: "Blue", src: samplePage("#2b5fce", "sans-serif") },
];

export function MediaSamples() {
  const [film, setFilm] = useState<string>();
  // Undefined until the first workspace button is clicked, and no portal is rendered before that.
  // The second workspace button discards the returned element, so it puts no content in.
  const [mount, setMount] = useState<HTMLElement>();
  // Kept here and not inside the surface: the portal's content belongs to this component's tree,
  // so the typed text lasts as long as this component stays mounted.
  const [notes, setNotes] = useState("");
  const [intro, setIntro] = useState(false);
  return (
    <>
      <div className="gal-flow">
        {PAGES.map(({ title, src }) => (
          <a
            key={title}
            className="gal-page"
            href={src}
            data-media="image"
            data-group="designs"
            data-caption="Drag, pinch or scroll to look closer"
          >
            <img src={src} alt={`Design ${title}`} />
          </a>
        ))}
      </div>
      <div className="gal-flow">
        <Button icon="play" onClick={() => void recordFilm().then(setFilm)}>
          Record a clip
        </Button>
        {film && (
          <Button
            onClick={() =>
              ZMMedia.open([
                { type: "video", src: film, webm: film, title: "Your resume writes itself", caption: "Two seconds" },
                { type: "audio", src: film, title: "How hiring software reads" },
              ])
            }
          >
            Open it in the viewer
          </Button>
        )}
        <Button onClick={() => setMount(ZMMedia.openWorkspace({ title: "Resume editor" }))}>
          Large working surface
        </Button>
        <Button onClick={() => ZMMedia.openWorkspace({ title: "Resume editor" })}>The same, with nothing in it</Button>
        <Button onClick={() => setIntro(true)}>Intro film</Button>
      </div>
      {film && (
        <div className="gal-clips">
          <ZmVideo src={film} poster={null} transcript="A resume fills with lines." />
          <ZmVideo src={film} poster={null} compact silent />
        </div>
      )}
      {intro && <ZmIntro id="zelmora-intro-45s" onDone={() => setIntro(false)} />}
      {mount &&
        createPortal(
          <div className="wrap gal-surface">
            <h2>A screen of the app</h2>
            <p className="dim">It stays here when the surface is closed and opened again.</p>
            <Field label="Notes" placeholder="Type something, close, open again" value={notes} onChange={setNotes} />
          </div>,
          mount,
        )}
    </>
  );
}
