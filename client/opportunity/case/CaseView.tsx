/*
 * Draws one case as a dialog: a head with its status, the tabs with their panels, and the posting
 * beside them. The standing is worked out from `detail` at each render, and its flags mark both
 * the tabs and the status rail. Only the chosen tab and the widened posting are state here. Panels
 * receive `detail` and `onChanged`, and can move to another tab through `onNavigate`.
 */
import { useState } from "react";
import { type CaseTab, flagsOf, type Standing, standingOf, toneOfTab } from "../../../core/opportunity/guide";
import { ceCaseStatus, labelIn } from "../../../core/opportunity/tables";
import { classNames } from "../../common/class-names";
import { CompanyMark } from "../../jobs/parts/CompanyMark";
import { JobIntel } from "../../jobs/parts/JobIntel";
import { Button } from "../../kit/buttons/Button";
import { ceDate } from "../../kit/career/texts";
import { ZmDialog } from "../../kit/dialog/ZmDialog";
import { Icon } from "../../kit/icons";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import { TabPanel, Tabs } from "../../kit/tabs/Tabs";
import type { Requests } from "../requests";
import OC_CSS from "./case.css?inline";
import { PostingPane } from "./PostingPane";
import type { PanelProps } from "./panel-props";
import { CASE_TABS, PANELS } from "./panels";

/**
 * The keys are the tones that `toneOfTab` may give; the words go with the mark on the tab.
 */
const MARKS = { stop: "Needs attention", warn: "Check this" };

interface Props extends Pick<PanelProps, "detail" | "onChanged"> {
  /**
   * Its error and its busy state are shown above the columns, so they stay visible whichever tab
   * is open.
   */
  requests: Requests;
  onClose: () => void;
}

/** One case: where it stands, a panel for each part of the road, and the posting beside them. */
export function CaseView({ detail, requests, onChanged, onClose }: Props) {
  // With "posting" chosen, the overview panel stays selected but gets `active` as false, because
  // that compares with this state and not with `panelTab`.
  const [tab, setTab] = useState<CaseTab>("overview");
  // Held here because the class that widens the posting sits on the columns around both sides,
  // while the pane itself asks for the change.
  const [isPostingFull, setIsPostingFull] = useState(false);
  // Its status decides which panels appear. For panels with `startsAfreshWithStatus` it is also
  // part of the key, so a new status mounts them again and drops what they held.
  const { opportunity } = detail;
  const standing = standingOf(detail);
  const flags = flagsOf(standing);
  const tabs = CASE_TABS.map((one) => {
    const tone = toneOfTab(flags, one.id);
    // Without a tone the spread adds nothing, and the tab has no `mark` at all.
    return { ...one, ...(tone && { mark: { tone, label: MARKS[tone] } }) };
  });
  // The posting is no panel: where it fits beside the case, the overview stays.
  const panelTab: CaseTab = tab === "posting" ? "overview" : tab;

  return (
    <ZmDialog
      art="match"
      className="oc-shell"
      title="Opportunity case"
      onClose={onClose}
      actions={
        <Button variant="ghost" onClick={onClose}>
          Close
        </Button>
      }
    >
      <style>{OC_CSS}</style>
      <div className="oc-head">
        <CompanyMark name={opportunity.company_name || "?"} size={40} logoUrl={opportunity.job_snapshot.logoUrl} />
        <div className="oc-role" translate="no">
          <strong>{opportunity.role_title}</strong>
          <span className="dim">{opportunity.company_name}</span>
        </div>
        <StatusRail standing={standing} needsLook={flags.length > 0} />
      </div>
      <JobIntel job={{ id: opportunity.job_id, jobIntel: opportunity.job_snapshot.jobIntel }} />
      <Notice>{requests.error}</Notice>
      {requests.busy && (
        <p className="oc-busy" role="status">
          Working…
        </p>
      )}
      <div className={classNames("oc-columns", isPostingFull && "full", tab === "posting" && "posting")}>
        <section className="oc-case" aria-label="Opportunity case">
          <Tabs group="oc" label="Case sections" tabs={tabs} selected={tab} onSelect={setTab} />
          {CASE_TABS.filter(({ controls }) => !controls).map(({ id }) => (
            <TabPanel<CaseTab> key={id} group="oc" tab={id} selected={panelTab}>
              {PANELS.filter(({ tab: at, shows }) => at === id && (shows?.(opportunity.status) ?? true)).map(
                ({ Panel, startsAfreshWithStatus }) => (
                  <Panel
                    key={`${Panel.name} ${startsAfreshWithStatus ? opportunity.status : ""}`}
                    {...{ detail, onChanged }}
                    active={tab === id}
                    onNavigate={setTab}
                  />
                ),
              )}
            </TabPanel>
          ))}
        </section>
        <PostingPane detail={detail} isFull={isPostingFull} onFull={setIsPostingFull} />
      </div>
    </ZmDialog>
  );
}

/**
 * The first pill turns amber as soon as the case has a flag, whichever tab it belongs to. A case
 * without advice reads as not reviewed.
 */
function StatusRail({ standing, needsLook }: { standing: Standing; needsLook: boolean }) {
  const { detail, advice, vacancy } = standing;
  const { status, created_at } = detail.opportunity;
  return (
    <Row as="ul" gap={2} className="oc-rail" aria-label="Case status">
      <li className={needsLook ? "pill amber" : "pill"}>{labelIn(ceCaseStatus, status)}</li>
      <li className="pill">
        <Icon.globe />
        <span>{vacancy}</span>
      </li>
      <li className="pill">
        <Icon.target />
        <span>{advice ?? "Not reviewed"}</span>
      </li>
      <li className="pill">
        <Icon.calendar />
        <span translate="no">{ceDate(created_at)}</span>
      </li>
    </Row>
  );
}
