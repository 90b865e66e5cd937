/*
 * Puts the seven tabs over one shared copy of the workspace. `useWorkspace` loads that copy, the
 * route is worked out from it on each render, and the tabs feed their results back through setters
 * or by a reload. The open tab is held apart from the work, and the route, a tab or an event can
 * change it.
 */
import { type ReactNode, useEffect, useState } from "react";
import { listen } from "../../common/events";
import type { ScreenProps } from "../../common/screens";
import { local } from "../../common/storage";
import { useFetched } from "../../common/surface";
import { IconButton } from "../../kit/buttons/IconButton";
import { Notice } from "../../kit/notice/Notice";
import { Stack } from "../../kit/page/layout";
import { Page, PageHeader } from "../../kit/page/Page";
import { Spinner } from "../../kit/progress/Spinner";
import { CeBriefTab } from "../brief/CeBriefTab";
import { CePrivacyTab } from "../data/CePrivacyTab";
import { CeImportTab } from "../import/CeImportTab";
import { useOwnCheck } from "../import/use-own-check";
import "../later-pieces";
import { CeLinkedInTab } from "../linkedin/CeLinkedInTab";
import { CeTargetTab } from "../target/CeTargetTab";
import { CeVaultTab } from "../vault/CeVaultTab";
import { StepRoute } from "./StepRoute";
import "./screen.css";
import { CE_STEP_INFO, isTabId, routeOf, type TabId, tabAfter } from "./steps";
import { useWorkspace } from "./use-workspace";

type Props = Pick<ScreenProps["EvidenceRoute"], "atsState" | "go" | "onDataDeleted">;

const TAB_KEY = "zm_ce_tab";

/** All tools: every step of the application package on a tab of its own. */
export function CareerScreen({ atsState: lastCheck, go: appGo, onDataDeleted }: Props) {
  const [tab, go] = useOpenTab();
  // Belongs to the screen and not to a tab, so a message stays when another tab is opened, until
  // it is closed or overwritten.
  const [error, setError] = useState("");
  const { work, loading, reload, change, setCards, setDels } = useWorkspace(setError);
  const CeOutputsTab = useFetched("CeOutputsTab", tab === "outputs");
  const { workspace: ws, cards, deliverables: dels } = work;
  const route = routeOf(work);
  const next = () => go(tabAfter(tab));

  const atsState = useOwnCheck(lastCheck, ws);

  // The app hears of the deletion first; if its handler fails, the reload doesn't run. A failing
  // reload goes to the notice line and doesn't reject.
  async function afterDeletion() {
    await onDataDeleted();
    await reload();
  }

  // Elements are made for all tabs, but React mounts only the one that is placed below. A tab that
  // is left loses its own state and starts again from its props and kept drafts.
  const tabs: Record<TabId, ReactNode> = {
    target: <CeTargetTab target={ws?.target ?? {}} onSaved={(target) => change({ target })} {...{ setError, next }} />,
    import: <CeImportTab onDone={reload} {...{ ws, atsState, setError, next }} />,
    vault: <CeVaultTab {...{ ws, cards, setCards, setError, go, next }} />,
    linkedin: <CeLinkedInTab onDone={reload} {...{ ws, setError, next }} />,
    brief: (
      <CeBriefTab onDone={({ brief }) => change({ positioning_brief: brief })} {...{ ws, cards, setError, go, next }} />
    ),
    outputs: CeOutputsTab && <CeOutputsTab {...{ ws, cards, setCards, dels, setDels, setError, go, appGo }} />,
    privacy: <CePrivacyTab setError={setError} onDeleted={afterDeletion} />,
  };
  // Falsy during the first load and while the outputs tab is still being fetched; both show the
  // spinner. A later reload doesn't set `loading` again, so a form in use stays mounted.
  const shown = !loading && tabs[tab];

  return (
    <Page className="ce-wrap">
      <PageHeader
        title="All tools"
        lead="Every step of your application package on its own tab. Work in any order: the route shows what's done and what to do next. We never invent a fact or promise you a job."
      />
      <StepRoute route={route} tab={tab} onOpen={go} />
      <div className="ce-tab">
        <header>
          <h2>{route.find(({ id }) => id === tab)?.label}</h2>
          <p className="dim">{CE_STEP_INFO[tab]}</p>
        </header>
        <Notice action={<IconButton small icon="x" label="Close" onClick={() => setError("")} />}>{error}</Notice>
        {shown ? (
          <Stack key={tab} className="fadein">
            {shown}
          </Stack>
        ) : (
          <div className="ce-loading" role="status" aria-label="Loading…">
            <Spinner size={24} />
          </div>
        )}
      </div>
    </Page>
  );
}

/** The open tab outlives the page, and the voice agent may ask for another. */
function useOpenTab() {
  const [tab, setTab] = useState(() => {
    const kept = local.readText(TAB_KEY);
    return isTabId(kept) ? kept : "target";
  });
  // A request without a known tab id changes nothing.
  useEffect(() => listen("zm:career-tab", (asked) => isTabId(asked?.tab) && setTab(asked.tab)), []);
  // Runs on the first render too, so a stored value that is no tab id is replaced by “target”.
  useEffect(() => {
    local.writeText(TAB_KEY, tab);
    window.scrollTo(0, 0);
  }, [tab]);
  return [tab, setTab] as const;
}
