import { type ReactNode, useState } from "react";
import { BUTTON_SET_IDS } from "../../../core/contract/looks";
import { Icon } from "../icons";

const VARIANTS = ["btn-coral", "btn-primary", "", "btn-ghost"];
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
  return (
    <div className="card gal-card">
      {Object.entries(STATES).map(([title, state]) => (
        <Row key={title} title={title}>
          {VARIANTS.map((variant) => (
            <button key={variant} type="button" className={`btn ${variant} ${state}`}>
              Check my resume
            </button>
          ))}
        </Row>
      ))}
      <Row title="Disabled">
        {VARIANTS.map((variant) => (
          <button key={variant} type="button" className={`btn ${variant}`} disabled>
            Check my resume
          </button>
        ))}
      </Row>
      <Row title="With an icon">
        {VARIANTS.map((variant) => (
          <button key={variant} type="button" className={`btn ${variant}`}>
            <Icon.upload />
            Upload
          </button>
        ))}
        <button type="button" className="btn btn-icon" aria-label="Search">
          <Icon.search />
        </button>
        <button type="button" className="btn btn-ghost btn-icon" aria-label="Delete">
          <Icon.trash />
        </button>
      </Row>
      <Row title="Working">
        <button type="button" className="btn btn-coral" aria-disabled="true">
          <Icon.refresh className="spin" />
          Checking
        </button>
      </Row>
      <Row title="Small">
        {VARIANTS.map((variant) => (
          <button key={variant} type="button" className={`btn btn-sm ${variant}`}>
            <Icon.check />
            Keep
          </button>
        ))}
      </Row>
    </div>
  );
}

export function ButtonSetSamples() {
  const [worn, setWorn] = useState("base");
  const wear = (set: string) => {
    document.documentElement.dataset.zmBtn = set;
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
            <button type="button" className="btn btn-coral">
              <Icon.sparkle />
              Start
            </button>
            <button type="button" className="btn btn-primary">
              Save
            </button>
            <button type="button" className="btn">
              Compare
            </button>
            <button type="button" className="btn btn-ghost">
              Cancel
            </button>
            <button type="button" className="btn gal-over">
              <Icon.file />
              Hover
            </button>
            <button type="button" className="btn btn-coral gal-down">
              Press
            </button>
            <button type="button" className="btn btn-sm">
              <Icon.plus />
              Small
            </button>
            <button type="button" className="btn" disabled>
              Off
            </button>
          </div>
        </div>
      ))}
    </div>
  );
}
