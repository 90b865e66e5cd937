/*
 * Shows the kit's buttons in two ways: one card with a row for each state, and one card for each
 * button set with the same buttons in it. The first needs no state. The second remembers which set
 * the whole page wears and writes it to the document's root element.
 */
import { type ReactNode, useState } from "react";
import { BUTTON_SET_IDS } from "../../../core/contract/looks";
import { Button, type ButtonProps } from "../buttons/Button";
import { IconButton } from "../buttons/IconButton";
import { Card } from "../page/layout";

/**
 * `undefined` is a button without a variant, a look of its own in each row.
 */
const VARIANTS = ["coral", "primary", undefined, "ghost", "danger"] as const;
/**
 * Row titles with the class their buttons get, so that passing states such as hover can be seen
 * side by side and without a pointer.
 */
const STATES = {
  Rest: "",
  Hover: "gal-over",
  Press: "gal-down",
  Focus: "gal-focus",
};

function Row({ title, children }: { title: string; children: ReactNode }) {
  return (
    <div className="gal-row">
      <span className="dim">{title}</span>
      <div>{children}</div>
    </div>
  );
}

export function ButtonStates() {
  // One button for each variant, all with the same props. They are spread last, so a `variant`
  // among them would replace the one from the list and make the whole row alike.
  const each = (props: ButtonProps) =>
    VARIANTS.map((variant) => <Button key={variant ?? ""} variant={variant} {...props} />);
  return (
    <Card>
      {Object.entries(STATES).map(([title, className]) => (
        <Row key={title} title={title}>
          {each({ className, children: "Save changes" })}
        </Row>
      ))}
      <Row title="Disabled">{each({ disabled: true, children: "Save changes" })}</Row>
      <Row title="Busy">{each({ busy: true, children: "Saving…" })}</Row>
      <Row title="With an icon">{each({ icon: "upload", children: "Upload" })}</Row>
      <Row title="Small">{each({ small: true, icon: "check", children: "Keep" })}</Row>
      <Row title="Stays down">
        <Button aria-pressed="true">Compare</Button>
        <Button aria-pressed="false">Compare</Button>
      </Row>
      <Row title="Quiet">
        <Button variant="link">How to read this</Button>
        <IconButton icon="bookmark" label="Save job" />
        <IconButton icon="trash" label="Delete" disabled />
        <IconButton small icon="x" label="Remove" />
      </Row>
    </Card>
  );
}

export function ButtonSetSamples() {
  const [worn, setWorn] = useState("base");
  // Sets `data-zm-btn` on the root element, the same attribute that each card below carries for
  // its own set. It stays there until another set is worn or the page is loaded anew.
  const wear = (set: string) => {
    document.documentElement.dataset.zmBtn = set;
    // A change of the attribute redraws nothing in React; this copy is what moves the pressed mark
    // to the chosen chip.
    setWorn(set);
  };
  return (
    <div className="gal-sets">
      {BUTTON_SET_IDS.map((set) => (
        <div key={set} className="card" data-zm-btn={set}>
          <div className="gal-set-head">
            <code className="mono">{set}</code>
            <button type="button" className="chip" aria-pressed={worn === set} onClick={() => wear(set)}>
              Wear it
            </button>
          </div>
          <div>
            <Button variant="coral" icon="sparkle">
              Start
            </Button>
            <Button variant="primary">Save</Button>
            <Button>Back</Button>
            <Button variant="ghost">Cancel</Button>
            <Button variant="danger">Delete</Button>
            <Button aria-pressed="true">Chosen</Button>
            <Button className="gal-focus">Focus</Button>
            <Button icon="file" className="gal-over">
              Hover
            </Button>
            <Button variant="coral" className="gal-down">
              Press
            </Button>
            <Button variant="coral" busy>
              Busy
            </Button>
            <Button small icon="plus">
              Small
            </Button>
            <Button disabled>Off</Button>
          </div>
        </div>
      ))}
    </div>
  );
}
