import { type KeyboardEvent, type ReactNode, useEffect, useRef } from "react";
import { Icon, type IconName } from "../icons";
import "./tabs.css";

export interface Tab<Id> {
  id: Id;
  label: string;
  icon?: IconName;
  count?: number | string;
  /** A dot that asks for a look, and its name for those who do not see it. */
  mark?: { tone: "warn" | "stop"; label: string };
  disabled?: boolean;
  /** The id of its panel, where that is no `TabPanel`. */
  controls?: string;
}

interface TabsProps<Id> {
  /** Unique in the page; ties the tabs to their panels, wherever those stand. */
  group: string;
  /** Read out only. */
  label: string;
  tabs: readonly Tab<Id>[];
  selected: Id;
  onSelect: (id: Id) => void;
}

const tabId = (group: string, id: string) => `${group}-t-${id}`;
const panelId = (group: string, id: string) => `${group}-p-${id}`;
const STEPS: Partial<Record<string, number>> = { ArrowRight: 1, ArrowLeft: -1 };

/** The arrows go round the tabs that can be seen and pressed, and select the one they reach. */
export function followArrows(event: KeyboardEvent<HTMLElement>): void {
  const step = STEPS[event.key];
  if (!step || event.altKey || event.metaKey) return;
  event.preventDefault();
  const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>("button:enabled")].filter(
    (tab) => getComputedStyle(tab).display !== "none",
  );
  const at = tabs.findIndex((tab) => tab.matches(":focus"));
  const next = tabs.at((at + step) % tabs.length);
  next?.focus();
  next?.click();
}

/** A row of tabs, one stop for the Tab key. Where it does not fit, it scrolls sideways. */
export function Tabs<Id extends string>({ group, label, tabs, selected, onSelect }: TabsProps<Id>) {
  const list = useRef<HTMLDivElement>(null);

  // Not `scrollIntoView`, which would move the page as well.
  useEffect(() => {
    const row = list.current;
    const tab = document.getElementById(tabId(group, selected));
    if (row && tab) row.scrollLeft = tab.offsetLeft - (row.clientWidth - tab.offsetWidth) / 2;
  }, [group, selected]);

  return (
    <div ref={list} className="tabs" role="tablist" aria-label={label} onKeyDown={followArrows}>
      {tabs.map(({ id, label: name, icon, count, mark, disabled, controls }) => {
        const Drawing = icon && Icon[icon];
        return (
          <button
            key={id}
            id={tabId(group, id)}
            type="button"
            role="tab"
            aria-selected={id === selected}
            aria-controls={controls ?? panelId(group, id)}
            tabIndex={id === selected ? 0 : -1}
            disabled={disabled}
            onClick={() => onSelect(id)}
          >
            {Drawing && <Drawing />}
            <span>{name}</span>
            {count !== undefined && <span className="tab-count num">{count}</span>}
            {mark && <i className={`tab-mark ${mark.tone}`} role="img" aria-label={mark.label} />}
          </button>
        );
      })}
    </div>
  );
}

interface TabPanelProps<Id> extends Pick<TabsProps<Id>, "group" | "selected"> {
  tab: NoInfer<Id>;
  children: ReactNode;
}

/** What a tab shows. It stays mounted while another is selected, so nothing typed in it is lost. */
export function TabPanel<Id extends string>({ group, tab, selected, children }: TabPanelProps<Id>) {
  return (
    <div
      id={panelId(group, tab)}
      className="tab-panel"
      role="tabpanel"
      aria-labelledby={tabId(group, tab)}
      hidden={tab !== selected}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: Tab leads from the tabs into the panel, also one of text alone
      tabIndex={0}
    >
      {children}
    </div>
  );
}
