/*
 * Shows the route as a stepper, with a pointer below it to the step that comes next. Statuses
 * arrive ready in `route`, and clicks only hand a tab id to `onOpen`, so the parent decides what
 * opens. A change of tab also scrolls the box to the open step.
 */
import { useEffect, useRef } from "react";
import { classNames } from "../../common/class-names";
import { sayNow, useLang } from "../../common/lang";
import { Button } from "../../kit/buttons/Button";
import { Notice } from "../../kit/notice/Notice";
import { Stepper } from "../../kit/stepper/Stepper";
import { CE_STEP_INFO, type RouteStep, type TabId } from "./steps";

interface Props {
  route: readonly RouteStep[];
  tab: TabId;
  onOpen: (tab: TabId) => void;
}

const STATUS_LABELS = { done: "Done", next: "Next", optional: "Optional", open: "To do" };

/** The seven steps, and a pointer to the next one while another is open. */
export function StepRoute({ route, tab, onOpen }: Props) {
  const box = useRef<HTMLDivElement>(null);
  // Undefined once all needed steps are done; then there is no pointer.
  const next = route.find(({ status }) => status === "next");

  // biome-ignore lint/correctness/useExhaustiveDependencies: the open tab decides which button is marked
  useEffect(() => {
    const open = box.current?.querySelector(".cur")?.closest("li");
    // Centres the step: in a box 300 wide, a step 100 wide at offset 400 gives 400 - (300 - 100) /
    // 2 = 300. The browser takes a negative result as 0.
    if (box.current && open)
      box.current.scrollLeft = open.offsetLeft - (box.current.clientWidth - open.offsetWidth) / 2;
  }, [tab]);

  // The voice agent finds the open step by "ce-stop" and "cur".
  const steps = route.map(({ id, label, status }) => ({
    id,
    label,
    note: STATUS_LABELS[status],
    done: status === "done",
    className: classNames("ce-stop", status, id === tab && "cur"),
  }));
  return (
    <>
      <div ref={box} className="card ce-route">
        <Stepper label="Steps" steps={steps} current={tab} onOpen={onOpen} />
      </div>
      {next && next.id !== tab && <NextStep step={next} onOpen={onOpen} />}
    </>
  );
}

function NextStep({ step: { id, label }, onOpen }: { step: RouteStep } & Pick<Props, "onOpen">) {
  useLang();
  // The name is worded by itself and then filled into both sentences.
  const step = sayNow(label, {});
  const button = (
    <Button small translate="no" onClick={() => onOpen(id)}>
      {sayNow("Go to {step}", { step })}
    </Button>
  );
  return (
    <Notice kind="info" action={button}>
      <strong translate="no">{sayNow("Next: {step}.", { step })}</strong> {CE_STEP_INFO[id]}
    </Notice>
  );
}
