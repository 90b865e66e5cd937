/*
 * Renders working examples of the form controls: text fields, a select, choice cards, ticks,
 * switches, a segmented control and drop zones. Two small hooks wrap useState and return its pair
 * under the prop names that the controls take, so spreading one call into a control makes it live.
 * State gets a variable of its own where the markup reads it a second time, as for an error that
 * depends on the value, or where the control names its callback differently, as the choice cards
 * do.
 */
import { useState } from "react";
import { toggled } from "../../common/toggled";
import { Button } from "../buttons/Button";
import { IconButton } from "../buttons/IconButton";
import { DropZone } from "../drop-zone/DropZone";
import { useFileChooser } from "../drop-zone/use-file-chooser";
import { type Choice, ChoiceCards } from "../fields/ChoiceCards";
import { Field } from "../fields/Field";
import { Segmented } from "../fields/Segmented";
import { Select } from "../fields/Select";
import { Switch } from "../fields/Switch";
import { TextArea } from "../fields/TextArea";
import { Tick } from "../fields/Tick";
import { Notice } from "../notice/Notice";
import { Card, Columns, Stack } from "../page/layout";

/**
 * The keys of the result are prop names, which is what lets callers write {...useValue("")}
 * straight into a control. Those calls are still hooks: they sit inside the markup but run
 * unconditionally and in the same order on each render, so none of them may move behind a
 * condition or into a loop of changing length. The argument counts for the first render alone.
 */
function useValue<Value>(first: Value) {
  const [value, onChange] = useState(first);
  return { value, onChange };
}

/**
 * The same idea for controls that take checked instead of value. Renaming a key here would
 * silently detach the ticks and switches from their state.
 */
function useChecked(first: boolean) {
  const [checked, onChange] = useState(first);
  return { checked, onChange };
}

const LANGUAGES = [
  { value: "en", label: "English" },
  { value: "de", label: "Deutsch" },
  { value: "th", label: "ไทย" },
];

export function FieldSamples() {
  // Held in a variable because the field needs the value twice: as its text and to decide on the
  // clear button. With "pricing" the button is there; clicking it sets "", and the && then yields
  // that empty string, for which React draws nothing.
  const search = useValue("pricing");
  return (
    <Columns least={340}>
      <Card title="One line">
        <Field
          label="Target role"
          placeholder="Product Lead"
          hint="The title you would search for."
          {...useValue("")}
        />
        <Field
          label="Password"
          type="password"
          right={<Button variant="link">Forgot it?</Button>}
          {...useValue("a short sentence")}
        />
        <Field
          label="Search"
          icon="search"
          end={search.value && <IconButton icon="x" label="Clear search" onClick={() => search.onChange("")} />}
          {...search}
        />
      </Card>
      <Card title="Focused, wrong, off">
        <div className="gal-focused">
          <Field label="Location" icon="pin" hint="A city, a region or a country." {...useValue("Berlin")} />
        </div>
        <Field label="Email" error="Enter a complete email address." {...useValue("mara@example")} />
        <Field label="Account" disabled {...useValue("mara@example.org")} />
      </Card>
      <Card title="Lists and longer text">
        <Select label="Language" options={LANGUAGES} hint="Of your documents." {...useValue("en")} />
        <TextArea label="Your words" right="Optional" {...useValue("Led pricing for three markets.")} />
        <TextArea label="The result" rows={1} error="Say what changed." {...useValue("")} />
      </Card>
    </Columns>
  );
}

const GOALS: Choice<string>[] = [
  { value: "job", icon: "target", title: "One job", text: "Written for a posting that you have.", tag: "Recommended" },
  { value: "role", icon: "briefcase", title: "A kind of role", text: "For many postings with the same title." },
  { value: "talk", icon: "mic", title: "Talk it through", text: "Needs a microphone.", disabled: true },
];

const DOCUMENTS: Choice<string>[] = [
  { value: "ats", title: "ATS resume", text: "Plain, for application systems." },
  { value: "letter", title: "Cover letter", text: "One page, no filler." },
];

const ORDERS = [
  { value: "recent", label: "Recent" },
  { value: "pay", label: "Top pay" },
  { value: "fit", label: "Best fit" },
];

export function ChoiceSamples() {
  const [goal, setGoal] = useState("job");
  // A list, while goal above is a single string: ChoiceCards is given both forms of value. It
  // starts empty, so the error under these cards shows from the first render until something is
  // chosen.
  const [documents, setDocuments] = useState<string[]>([]);
  // The cards report the one kind that was clicked, so the new list has to be worked out here from
  // the current one; setGoal can be passed directly because a single choice simply replaces the
  // last.
  const toggle = (kind: string) => setDocuments(toggled(documents, kind));
  // Named, unlike the other ticks, because its error text goes away once checked is true.
  const approved = useChecked(false);
  return (
    <>
      <Card className="gal-focused">
        <ChoiceCards columns label="What is this resume for?" options={GOALS} value={goal} onChoose={setGoal} />
      </Card>
      <Columns least={340}>
        <Card>
          <ChoiceCards
            label="What shall we write?"
            options={DOCUMENTS}
            value={documents}
            onChoose={toggle}
            error={documents.length ? "" : "Choose at least one document."}
          />
        </Card>
        <Card>
          <Tick label="Only facts that I confirmed" hint="Open questions stay out." {...useChecked(true)} />
          <Tick label="Include my photo" {...useChecked(false)} />
          <Tick
            label="I have read this email"
            error={approved.checked ? "" : "Nothing is sent before that."}
            {...approved}
          />
          <Tick label="Send a copy to me" disabled {...useChecked(false)} />
        </Card>
        <Card>
          <Switch label="Less motion" hint="Nothing slides, fades or plays by itself." {...useChecked(true)} />
          <Switch label="Weekly job picks" {...useChecked(false)} />
          <Switch label="Own voices" disabled {...useChecked(false)} />
          <Segmented label="Sort" options={ORDERS} {...useValue("recent")} />
        </Card>
      </Columns>
    </>
  );
}

export function DropZoneSamples() {
  const [taken, setTaken] = useState("");
  // Given to the zones as well as to the chooser, so a dropped file and a chosen one end in the
  // same message. Just the name of the file is used.
  const onFile = (file: File) => setTaken(`${file.name} was taken.`);
  // The hook returns the chooser as an element and a function that opens it. The element has to be
  // rendered, which is done once below; the zones share it through onChoose.
  const { chooser, choose } = useFileChooser({ accept: ".pdf,.txt", label: "Resume file", onFile });
  // Props common to the zones. They are spread first in each zone, so a title written after the
  // spread wins.
  const zone = { onFile, onChoose: choose, title: "Drop your resume here", overTitle: "Drop to upload" };
  // The busy variant keeps the handlers of zone and replaces its title.
  const reading = { ...zone, busy: true, title: "Reading mara-lind.pdf", hint: "Scans take up to half a minute." };
  const hint = (
    <>
      or <u>choose a file</u> from your device, up to 8 MB
    </>
  );
  return (
    <Stack>
      {chooser}
      <Columns least={340}>
        <DropZone {...zone} hint={hint} kinds={["PDF", "JPG", "PNG", "TXT"]} />
        <DropZone {...zone} className="over" title="Drop to upload" hint={hint} kinds={["PDF", "JPG", "PNG", "TXT"]} />
        <DropZone {...reading} />
      </Columns>
      <Columns least={420}>
        <DropZone {...zone} hint="PDF or TXT, up to 5 MB" action="Check my resume" />
        <DropZone {...reading} action="Check my resume" />
      </Columns>
      <Notice kind="good">{taken}</Notice>
    </Stack>
  );
}
