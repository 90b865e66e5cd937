import { useState } from "react";
import { Icon } from "../icons";

export function PartSamples() {
  const [view, setView] = useState("List");
  const [chosen, setChosen] = useState(true);
  return (
    <div className="gal-grid">
      <div className="card gal-card">
        <h3>Pills</h3>
        <div className="gal-flow">
          <span className="pill">3 h ago</span>
          <span className="pill green">
            <Icon.check />
            Resume checked
          </span>
          <span className="pill amber">Partial match</span>
          <span className="pill coral">2 to fix</span>
          <span className="pill blue">Remote</span>
        </div>
        <h3>Tags and chips</h3>
        <div className="gal-flow">
          <span className="tag">Roadmaps</span>
          <span className="tag">SQL</span>
          <button type="button" className="chip" aria-pressed={chosen} onClick={() => setChosen(!chosen)}>
            Last 24 hours
          </button>
          <button type="button" className="chip" aria-pressed="false">
            <Icon.remote />
            Remote
          </button>
        </div>
        <h3>Segmented switch</h3>
        <div className="seg">
          {["List", "Cards", "Timeline"].map((name) => (
            <button key={name} type="button" aria-pressed={view === name} onClick={() => setView(name)}>
              {name}
            </button>
          ))}
        </div>
      </div>
      <div className="card gal-card">
        <h3>Notices</h3>
        <div className="notice">Your design and everything you confirmed stay as they are.</div>
        <div className="notice good">
          <Icon.check />
          Saved. Everybody with the link sees the new version.
        </div>
        <div className="notice warn">
          <Icon.clock />
          This posting closes tomorrow.
        </div>
        <div className="notice error">The file could not be read. Save it as PDF and try again.</div>
        <h3>Rail badges, people, progress</h3>
        <div className="gal-flow">
          <button type="button" className="zm-b" data-tip="Open jobs for Product Lead">
            <Icon.briefcase />
            Jobs
            <span className="zm-n">12</span>
          </button>
          <button type="button" className="avatar" aria-label="Account of Mara Lind">
            ML
          </button>
          <span className="avatar avatar-idle">ML</span>
          <span className="avatar avatar-admin">AD</span>
          <Icon.refresh className="spin" width="18" />
        </div>
        <div className="bar">
          <span style={{ width: "64%" }} />
        </div>
      </div>
    </div>
  );
}

export function StateSamples() {
  return (
    <div className="gal-grid">
      <div className="card state">
        <Icon.search />
        <strong>No roles match those filters</strong>
        <p>Try widening your search or clearing filters.</p>
        <button type="button" className="btn">
          Clear all filters
        </button>
      </div>
      <div className="card gal-card" role="status" aria-label="Reading your resume">
        <div className="skeleton" aria-hidden="true">
          <i />
          <i />
          <i />
          <i />
          <i />
          <i />
        </div>
      </div>
    </div>
  );
}

export function FieldSamples() {
  return (
    <div className="gal-grid">
      <div className="card gal-card">
        <label className="field">
          Search
          <input className="input" placeholder="Role or skill" />
        </label>
        <label className="field">
          Location
          <input className="input" defaultValue="Berlin" />
          <span className="field-hint">A city, a region or a country</span>
        </label>
        <label className="field">
          E-mail
          <input className="input" defaultValue="mara@example" aria-invalid="true" aria-describedby="email-fault" />
          <span className="field-fault" id="email-fault">
            Add the part after the dot.
          </span>
        </label>
      </div>
      <div className="card gal-card">
        <label className="field">
          Language
          <select className="input">
            <option value="en">English</option>
            <option value="de">Deutsch</option>
            <option value="th">ไทย</option>
          </select>
        </label>
        <label className="field">
          Your words
          <textarea className="input" rows={3} defaultValue="Led pricing for three markets." />
        </label>
        <label className="tick">
          <input type="checkbox" defaultChecked />
          Only facts that I confirmed
        </label>
        <label className="tick">
          <input type="checkbox" />
          Include my photo
        </label>
        <label className="tick">
          <input type="radio" name="paper" defaultChecked />
          A4
        </label>
        <label className="tick">
          <input type="radio" name="paper" />
          Letter
        </label>
      </div>
    </div>
  );
}
