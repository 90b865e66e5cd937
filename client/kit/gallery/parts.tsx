/*
 * Displays the small parts that are plain markup with shared class names rather than components:
 * pills, tags, chips, a rail button and avatars. Their look depends wholly on style sheets loaded
 * elsewhere, so a renamed class shows up here as an unstyled element.
 */
import { useState } from "react";
import { Icon } from "../icons";
import { Card, Columns, Row } from "../page/layout";

export function PartSamples() {
  // Drives the first chip alone. Its state is carried by aria-pressed, with no extra class, while
  // the second chip is fixed at "false" to show the resting look next to it.
  const [chosen, setChosen] = useState(true);
  return (
    <Columns least={380}>
      <Card>
        <h3>Pills</h3>
        <Row>
          <span className="pill">3 h ago</span>
          <span className="pill green">
            <Icon.check />
            Resume checked
          </span>
          <span className="pill amber">Partial match</span>
          <span className="pill coral">2 to fix</span>
          <span className="pill blue">Remote</span>
        </Row>
        <h3>Tags and chips</h3>
        <Row>
          <span className="tag">Roadmaps</span>
          <span className="tag">SQL</span>
          <button type="button" className="chip" aria-pressed={chosen} onClick={() => setChosen(!chosen)}>
            Last 24 hours
          </button>
          <button type="button" className="chip" aria-pressed="false">
            <Icon.remote />
            Remote
          </button>
        </Row>
      </Card>
      <Card>
        <h3>Rail badges, people</h3>
        <Row>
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
        </Row>
      </Card>
    </Columns>
  );
}
