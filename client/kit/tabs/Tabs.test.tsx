/*
 * Checks the keyboard path through a row of tabs and that panels keep their content. Case holds
 * the selection, as the tabs have no state of their own, and every round of a test reads the
 * result back through roles and accessible names.
 */
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { TabPanel, Tabs } from "./Tabs";

afterEach(cleanup);

/**
 * Two of the five must be skipped: "off" is disabled here, and "unseen" is hidden by the style
 * rule in Case, which relies on the id made of group, "-t-" and tab id.
 */
const TABS = ["first", "off", "unseen", "middle", "last"].map((id) => ({ id, label: id, disabled: id === "off" }));

function Case() {
  const [selected, setSelected] = useState("first");
  return (
    <>
      <style>{"#case-t-unseen { display: none }"}</style>
      <Tabs group="case" label="Sections" tabs={TABS} selected={selected} onSelect={setSelected} />
      {TABS.map(({ id }) => (
        <TabPanel key={id} group="case" tab={id} selected={selected}>
          <input aria-label="Note" />
        </TabPanel>
      ))}
    </>
  );
}

test("the arrows go round the tabs that can be used; focus, Tab stop and panel follow", () => {
  render(<Case />);
  screen.getByRole("tab", { name: "first" }).focus();
  const presses = [
    ["ArrowRight", "middle"],
    ["ArrowRight", "last"],
    ["ArrowRight", "first"],
    ["ArrowLeft", "last"],
    ["ArrowDown", "last"],
  ];
  // Each press starts from the tab that the one before selected. From "last", index 2 of the three
  // usable ones, right gives 3 % 3 = 0, so "first"; left from there gives -1, which counts from
  // the end. ArrowDown has no step and changes nothing.
  for (const [key, name] of presses) {
    fireEvent.keyDown(screen.getByRole("tab", { selected: true }), { key });
    const tab = screen.getByRole("tab", { name, selected: true });
    expect(document.activeElement).toBe(tab);
    expect(screen.getAllByRole("tab").filter(({ tabIndex }) => tabIndex === 0)).toEqual([tab]);
    expect(screen.getByRole("tabpanel")).toBe(screen.getByRole("tabpanel", { name }));
    expect(tab.getAttribute("aria-controls")).toBe(screen.getByRole("tabpanel").id);
  }
});

test("what was typed in a panel is there after a look at another", () => {
  render(<Case />);
  fireEvent.change(screen.getByRole("textbox"), { target: { value: "Call Ann" } });
  fireEvent.click(screen.getByRole("tab", { name: "last" }));
  // Hidden panels are left out of queries by role, so this is the selected panel's own field,
  // still empty.
  expect(screen.getByRole("textbox")).toHaveProperty("value", "");
  fireEvent.click(screen.getByRole("tab", { name: "first" }));
  expect(screen.getByRole("textbox")).toHaveProperty("value", "Call Ann");
});
