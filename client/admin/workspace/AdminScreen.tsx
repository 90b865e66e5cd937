/*
 * Shows the admin workspace to administrators and a short refusal with a way home to everybody
 * else. The workspace holds the chosen section, one error line and the audit log store, and hands
 * the last two to whichever tab is mounted. Picking a section swaps the tab while this shared
 * state stays in place. Tabs are fetched lazily, so the `Suspense` around them is required.
 */
import { Suspense, useRef, useState } from "react";
import { useAuth } from "../../access/auth";
import type { ScreenProps } from "../../common/screens";
import { createStore } from "../../common/store";
import { Button } from "../../kit/buttons/Button";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { Page, PageHeader } from "../../kit/page/Page";
import { WithIndex } from "../../kit/page/WithIndex";
import "./admin.css";
import { AD_SECTIONS, type Section } from "./sections";
import type { AuditLog } from "./tab-props";

/** The administrators' workspace: a tab for everything that can be managed, and one line for what goes wrong. */
export function AdminScreen({ go }: ScreenProps["AdminScreen"]) {
  // The account id is the key of the workspace, so another administrator's sign-in mounts a new
  // one. Without the key the first person's section, error and loaded audit log would carry over.
  // This check only decides what is drawn.
  const { account } = useAuth();
  if (account?.role === "admin") return <AdminWorkspace key={account.id} />;
  return (
    <Page>
      <PageHeader title="Not for you" lead="The admin area is only open to administrators." />
      <Button variant="coral" onClick={() => go("home")}>
        Back to Zelmora
      </Button>
    </Page>
  );
}

function AdminWorkspace() {
  // The first entry of the list is the one that opens, which relies on `AD_SECTIONS` not being
  // empty.
  const [section, setSection] = useState(AD_SECTIONS[0] as Section);
  const [error, setError] = useState("");
  // The initialiser function makes one store for each mounted workspace, and no setter is kept, so
  // it is never swapped. Since it lives here and not in the tab, the log survives a change of
  // section.
  const [auditLog] = useState(() => createStore<AuditLog>(null));
  // Measured in `open` to learn whether the top of the section has been scrolled out of view.
  const work = useRef<HTMLElement>(null);
  // `Tab` needs its capital letter: JSX would read a lower-case name as an HTML element.
  const { label, detail, Tab } = section;

  // The error goes first, because the notice line is shared and would otherwise blame the new tab
  // for the old one's failure. The scroll happens only when the section's top is above the window:
  // at -300 it is brought back, at 120 the page stays still.
  function open(next: Section) {
    setError("");
    setSection(next);
    // Below a strip that stays in view, the next tab would begin somewhere in its middle.
    if (work.current && work.current.getBoundingClientRect().top < 0) work.current.scrollIntoView();
  }

  return (
    <Page>
      <PageHeader
        title="Admin workspace"
        lead="Manage access, review changes and operate Zelmora services."
        badge={
          <span className="pill coral">
            <Icon.shield />
            Administrator
          </span>
        }
      />
      <WithIndex
        label="Admin sections"
        index={AD_SECTIONS.map((one) => (
          <Button
            key={one.id}
            icon={one.icon}
            variant={one === section ? "primary" : "ghost"}
            aria-current={one === section ? "page" : undefined}
            onClick={() => open(one)}
          >
            {one.label}
          </Button>
        ))}
      >
        <section ref={work} className="admin-work" aria-labelledby="admin-tab">
          <header>
            <h2 id="admin-tab">{label}</h2>
            <p className="dim">{detail}</p>
          </header>
          <Notice reveal>{error}</Notice>
          <Suspense fallback={<p role="status">Loading…</p>}>
            <Tab onError={setError} auditLog={auditLog} />
          </Suspense>
        </section>
      </WithIndex>
    </Page>
  );
}
