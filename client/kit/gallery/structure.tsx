/*
 * Shows the components that give a page its structure: the page frame, tabs, steppers, tables,
 * disclosures and side panels. Each example keeps its own small piece of state and passes it down
 * with a setter, so the components shown are controlled from outside wherever a choice matters.
 * Constant lists at module level describe the tabs, steps and rows. The side panel reuses the
 * table example as its content.
 */
import { useState } from "react";
import { Button } from "../buttons/Button";
import { IconButton } from "../buttons/IconButton";
import { Disclosure } from "../disclosure/Disclosure";
import { Segmented } from "../fields/Segmented";
import breakpoints from "../page/breakpoints.css?raw";
import { Card, Columns, Row, Stack } from "../page/layout";
import { Page, PageHeader } from "../page/Page";
import { PageAside } from "../page/PageAside";
import { SidePanel, type SidePanelProps } from "../side-panel/SidePanel";
import { type Step, Stepper } from "../stepper/Stepper";
import { type Column, Table } from "../table/Table";
import { type Tab, TabPanel, Tabs } from "../tabs/Tabs";

/**
 * The const assertion keeps the three words as literal types, so the width state below can be
 * typed from this list. Without it value would be a plain string.
 */
const WIDTHS = (["text", "list", "full"] as const).map((value) => ({ value, label: value }));

export function FrameSamples() {
  // The segmented control in the header changes the very page it stands in. The aside is rendered
  // for "text" and "list" and left out for "full", the width shown first.
  const [width, setWidth] = useState<(typeof WIDTHS)[number]["value"]>("full");
  return (
    <>
      <div className="gal-frame">
        <Page width={width}>
          <PageHeader
            title="Your account"
            badge={<span className="pill">Member</span>}
            lead="Your name, your preferences and everything Zelmora keeps for you."
            actions={<Segmented label="Column" options={WIDTHS} value={width} onChange={setWidth} />}
          />
          {(width === "text" || width === "list") && (
            <PageAside art="account">
              <Button variant="coral">Save changes</Button>
            </PageAside>
          )}
          <Columns>
            <Card title="Files" note="3 kept" actions={<Button small>Add</Button>}>
              <p className="dim">What a card holds stands one below the other.</p>
            </Card>
            <Card title="Sign-in">
              <Row gap={2}>
                <span className="tag">Email</span>
                <span className="tag">Password</span>
              </Row>
            </Card>
          </Columns>
        </Page>
      </div>
      <pre className="mono dim gal-code">{breakpoints}</pre>
    </>
  );
}

/**
 * Between them the entries cover the extras of a tab: an icon, a mark in two tones, a disabled
 * state and a count.
 */
const TABS: Tab<string>[] = [
  { id: "overview", label: "Overview", icon: "grid" },
  { id: "vacancy", label: "Vacancy", icon: "globe", mark: { tone: "warn", label: "Check this" } },
  { id: "review", label: "Fit review", icon: "target", mark: { tone: "stop", label: "Needs attention" } },
  { id: "interview", label: "Interview", icon: "calendar", disabled: true },
  { id: "record", label: "Record", icon: "book", count: 12 },
];

export function TabSamples() {
  // Must hold the id of an entry in TABS. The tab list and each panel receive it along with the
  // same group, "case", which is what ties a tab to its panel. A panel is rendered for every tab,
  // and TabPanel is told which one is selected.
  const [selected, setSelected] = useState("overview");
  return (
    <Card>
      <Tabs group="case" label="Case sections" tabs={TABS} selected={selected} onSelect={setSelected} />
      {TABS.map(({ id, label }) => (
        <TabPanel key={id} group="case" tab={id} selected={selected}>
          <p className="dim">{`The panel of “${label}”.`}</p>
        </TabPanel>
      ))}
    </Card>
  );
}

/**
 * The note is display text; done is the flag. Both are set by hand, so a step that is finished
 * needs the two changed together.
 */
const ROAD: Step<string>[] = [
  { id: "target", label: "Target", note: "Done", done: true },
  { id: "import", label: "Import", note: "Done", done: true },
  { id: "evidence", label: "Evidence", note: "Next" },
  { id: "linkedin", label: "LinkedIn", note: "Optional" },
  { id: "brief", label: "Brief", note: "To do" },
  { id: "documents", label: "Documents", note: "To do", disabled: true },
];

const WORK: Step<string>[] = [
  { id: "reading", label: "Reading the file", done: true },
  { id: "parsing", label: "Finding your roles, dates and skills" },
  { id: "matching", label: "Scoring your first job matches" },
];

export function StepperSamples() {
  // Shared by the horizontal stepper and the first vertical one, so opening a step in either moves
  // both. The vertical one gets slice(1, 4), which is import, evidence and linkedin; after a step
  // such as brief is opened above, current names no step in that short list. The busy stepper
  // stands apart with a fixed current and no onOpen.
  const [current, setCurrent] = useState("evidence");
  return (
    <>
      <Card>
        <Stepper label="Steps" steps={ROAD} current={current} onOpen={setCurrent} />
      </Card>
      <Columns least={340}>
        <Card>
          <Stepper vertical label="Guided steps" steps={ROAD.slice(1, 4)} current={current} onOpen={setCurrent} />
        </Card>
        <Card>
          <Stepper vertical busy label="Progress" steps={WORK} current="parsing" />
        </Card>
      </Columns>
    </>
  );
}

/**
 * The name doubles as the row key in the tables, so it has to be unique.
 */
const FILES = [
  { name: "mara-lind.pdf", role: "Product Lead", ready: true, score: 92 },
  { name: "lebenslauf.pdf", role: "Produktmanagerin", ready: false, score: 74 },
  { name: "scan-2019.pdf", role: "Analyst", ready: false, score: 8 },
];

/**
 * The row type is taken from FILES, so a cell that reads a property the rows lack fails to
 * compile. Each cell function receives a whole row and picks what it needs, which lets the last
 * column build a label for its button from the name.
 */
const FILE_COLUMNS: Column<(typeof FILES)[number]>[] = [
  { title: "File", cell: ({ name }) => name },
  { title: "Aiming for", cell: ({ role }) => role },
  {
    title: "State",
    cell: ({ ready }) => <span className={ready ? "pill green" : "pill amber"}>{ready ? "Ready" : "Needs work"}</span>,
  },
  { title: "Score", kind: "number", cell: ({ score }) => score },
  { title: "Actions", kind: "actions", cell: ({ name }) => <IconButton small icon="trash" label={`Delete ${name}`} /> },
];

export function TableSamples() {
  // Both tables share the columns and the text for an empty list; the second passes no rows so
  // that this text is seen.
  const table = { columns: FILE_COLUMNS, empty: "Check a resume and it is saved here." };
  return (
    <Stack>
      <Table {...table} label="Your files" rows={FILES} rowKey={({ name }) => name} />
      <Table {...table} label="No files" rows={[]} rowKey={({ name }) => name} />
    </Stack>
  );
}

export function DisclosureSamples() {
  // One element used in several places. That is fine in React, since an element is only a
  // description and each place mounts its own copy.
  const answer = <p className="dim">A system pulls the text out of the file before any person looks at it.</p>;
  return (
    <Columns least={340}>
      <Stack gap={3}>
        <Disclosure title="What the system read" defaultOpen>
          {answer}
        </Disclosure>
        <Disclosure title="Your LinkedIn profile" tag="Optional">
          {answer}
        </Disclosure>
      </Stack>
      <div>
        <Disclosure look="row" title="Is the check free?">
          {answer}
        </Disclosure>
        <Disclosure look="row" title="What does a system see?" defaultOpen>
          {answer}
          <Disclosure look="inline" title="Extracted source text">
            {answer}
          </Disclosure>
        </Disclosure>
      </div>
    </Columns>
  );
}

export function SidePanelSamples() {
  // One value answers two questions: undefined means closed, and anything else is the edge of the
  // open panel. There can thus be no open panel without an edge, and closing unmounts it together
  // with the table inside.
  const [edge, setEdge] = useState<SidePanelProps["edge"]>();
  const close = () => setEdge(undefined);
  return (
    <Row>
      <Button onClick={() => setEdge("right")}>From the right</Button>
      <Button onClick={() => setEdge("bottom")}>From below</Button>
      {edge && (
        <SidePanel
          edge={edge}
          title="Your files"
          onClose={close}
          actions={
            <Button variant="coral" onClick={close}>
              Done
            </Button>
          }
        >
          <TableSamples />
        </SidePanel>
      )}
    </Row>
  );
}
