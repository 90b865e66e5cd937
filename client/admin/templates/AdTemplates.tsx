/*
 * Shows the built-in resume designs in a filtered, paged grid with a preview, and switches each
 * between official and not. The choice is loaded on mount, and only a status or an error is drawn
 * until it is there; lists, counts and pages are then derived from it on each render. Cards and
 * preview both report to `toggle`, which shows the change at once, reads the settings afresh,
 * applies this one change to them and saves the result.
 */
import { useEffect, useMemo, useState } from "react";
import type { OfficialTemplates } from "../../../core/contract/app-settings";
import type { TemplateSpec } from "../../../core/contract/design";
import { RT_CATALOG, rtIsOfficial, rtOfficialConfig } from "../../../core/pages/catalogue/catalogue";
import { rtSampleDoc } from "../../../core/pages/catalogue/sample-document";
import { ceApi } from "../../access/ce-api";
import { messageOf } from "../../common/texts";
import { Segmented } from "../../kit/fields/Segmented";
import { Select } from "../../kit/fields/Select";
import { Tick } from "../../kit/fields/Tick";
import { Notice } from "../../kit/notice/Notice";
import { Row } from "../../kit/page/layout";
import { AdTplCard } from "./AdTplCard";
import { AdTplPreview } from "./AdTplPreview";
import { designsBy, FILTERS, type Filter, isNew, withOfficial } from "./official";
import "./templates.css";

/** Designs on one page of the grid. */
export const AD_TPL_PAGE = 64;

/**
 * Functions, because the count is part of the label. The `Record` type makes the compiler ask for
 * an entry for each filter.
 */
const FILTER_LABELS: Record<Filter, (count: number) => string> = {
  all: (count) => `All (${count})`,
  new: (count) => `New (${count})`,
  on: (count) => `Official (${count})`,
  off: (count) => `Not official (${count})`,
};

const SAMPLES = [
  { value: "long", label: "Long resume" },
  { value: "short", label: "Short resume" },
] as const;

/** Decides which résumé designs the app offers. Each decision is saved at once. */
export function AdTemplates() {
  const [choice, setChoice] = useState<OfficialTemplates | null>(null);
  const [filter, setFilter] = useState<Filter>("all");
  const [sample, setSample] = useState<(typeof SAMPLES)[number]["value"]>("long");
  const [withPhoto, setWithPhoto] = useState(true);
  const [page, setPage] = useState(0);
  // Keeps the list as it was on opening. A design that drops out of the filter through a toggle
  // stays in the preview, and the index goes on meaning the same design.
  const [preview, setPreview] = useState<{ list: TemplateSpec[]; index: number } | null>(null);
  const [savingId, setSavingId] = useState("");
  const [error, setError] = useState("");
  const [note, setNote] = useState("");
  // Stays the same object until one of the two options changes, so renders for other reasons do
  // not build the sample again.
  const doc = useMemo(() => rtSampleDoc(sample, withPhoto), [sample, withPhoto]);

  useEffect(() => {
    let open = true;
    ceApi("ce_app_settings").then(
      ({ templates }) => open && setChoice(rtOfficialConfig(templates)),
      (failure) => open && setError(messageOf(failure, "The template settings could not be loaded.")),
    );
    return () => {
      open = false;
    };
  }, []);

  // An error at this point can only come from loading, since `toggle` cannot be reached without a
  // choice.
  if (!choice) return error ? <Notice>{error}</Notice> : <p role="status">Loading the templates…</p>;

  const lists = designsBy(choice);
  const list = lists[filter];
  // At least one page, so that an empty list does not make `shownPage` -1. With 64 to a page, 130
  // designs need 3 pages.
  const pages = Math.max(1, Math.ceil(list.length / AD_TPL_PAGE));
  // A toggle can shorten the list while its last page is open. If `page` is 2 and only 2 pages are
  // left, the page with index 1 is shown.
  const shownPage = Math.min(page, pages - 1);
  const isOn = (id: string) => rtIsOfficial(id, choice);
  // Tells cards and preview whether an official design would remain after one is taken out.
  const canTakeOut = lists.on.length > 1;

  async function toggle(id: string, isWanted: boolean) {
    // The early return above does not narrow `choice` inside a function declaration, so the
    // compiler needs the check again.
    if (!choice) return;
    const name = RT_CATALOG.find((design) => design.id === id)?.name ?? id;
    // Shown at once, and put back if it cannot be saved.
    setChoice(withOfficial(choice, id, isWanted));
    setSavingId(id);
    setError("");
    setNote("");
    try {
      // What another administrator has decided meanwhile about other designs stays.
      const { templates } = await ceApi("ce_app_settings");
      const changed = withOfficial(rtOfficialConfig(templates), id, isWanted);
      const reply = await ceApi("ce_app_settings_set", {
        templates: changed,
        replaces: templates ? { templates } : {},
      });
      const stored = rtOfficialConfig(reply.templates);
      // The reply takes the place of the choice that was shown in advance, so decisions of others
      // that were read above appear as well.
      setChoice(stored);
      window.ZMOfficialTemplates?.(stored);
      setNote(
        isWanted
          ? `${name} is official. People can choose it from their next page load.`
          : `${name} is out of the app. Resumes that use it keep it.`,
      );
    } catch (failure) {
      // `choice` is still the value of the render in which the press happened, so this undoes the
      // change shown in advance.
      setChoice(choice);
      // The sentence below sets its own full stop after the reason, so one at the end of the
      // reason is cut off.
      const reason = messageOf(failure, "try again").replace(/\.$/, "");
      setError(`${name} could not be saved: ${reason}. Nothing changed.`);
    }
    setSavingId("");
  }

  // Appears in one place at a time: above the grid, or inside the preview while that is open.
  const news = (
    <>
      <Notice>{error}</Notice>
      <Notice kind="good">{note}</Notice>
    </>
  );
  return (
    <>
      <p className="dim">
        Every built-in resume template, drawn with the same invented sample resume. Open one to read all its pages.
        Official templates are offered in the template picker and both resume builders. Drafts stay out of the app until
        you make them official. Changes save straight away.
      </p>
      {!preview && news}
      <Row justify="space-between">
        <Segmented
          label="Show templates"
          options={FILTERS.map((value) => ({ value, label: FILTER_LABELS[value](lists[value].length) }))}
          value={filter}
          onChange={(next) => {
            setFilter(next);
            // The page number belonged to the list of the previous filter, so the new one starts
            // at its beginning.
            setPage(0);
          }}
        />
        <Row>
          <Select hideLabel label="Sample resume" options={SAMPLES} value={sample} onChange={setSample} />
          <Tick label="With photo" checked={withPhoto} onChange={setWithPhoto} />
        </Row>
      </Row>
      {list.length ? (
        <ul className="tpl-grid">
          {list.slice(shownPage * AD_TPL_PAGE, (shownPage + 1) * AD_TPL_PAGE).map((design) => (
            <AdTplCard
              key={design.id}
              template={design}
              doc={doc}
              isOn={isOn(design.id)}
              canTakeOut={canTakeOut}
              savingId={savingId}
              onToggle={(isWanted) => void toggle(design.id, isWanted)}
              onOpen={() => setPreview({ list, index: list.indexOf(design) })}
            />
          ))}
        </ul>
      ) : (
        <p>No template matches this filter.</p>
      )}
      {pages > 1 && <Pager pages={pages} current={shownPage} onOpen={setPage} />}
      {preview && (
        <AdTplPreview
          list={preview.list}
          index={preview.index}
          setIndex={(index) => setPreview({ ...preview, index })}
          doc={doc}
          isOn={isOn}
          isNew={isNew}
          canTakeOut={canTakeOut}
          busy={savingId !== ""}
          onToggle={(id, isWanted) => void toggle(id, isWanted)}
          onClose={() => setPreview(null)}
        >
          {news}
        </AdTplPreview>
      )}
    </>
  );
}

/**
 * One button for each page. Pages count from 0 in the code and from 1 on the buttons, so the
 * button "3" opens page 2.
 */
function Pager({ pages, current, onOpen }: { pages: number; current: number; onOpen: (page: number) => void }) {
  return (
    <nav className="tpl-pages" aria-label="Template pages">
      {[...Array(pages).keys()].map((page) => (
        <button
          key={page}
          type="button"
          className="chip"
          aria-current={page === current ? "page" : undefined}
          onClick={() => onOpen(page)}
        >
          {page + 1}
        </button>
      ))}
    </nav>
  );
}
