import { useEffect, useRef } from "react";
import { classNames } from "../../common/class-names";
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
  const next = route.find(({ status }) => status === "next");

  // biome-ignore lint/correctness/useExhaustiveDependencies: the open tab decides which button is marked
  useEffect(() => {
    const open = box.current?.querySelector(".cur")?.closest("li");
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
      {next && next.id !== tab && (
        <Notice kind="info" action={<Button small onClick={() => onOpen(next.id)}>{`Go to ${next.label}`}</Button>}>
          <strong>{`Next: ${next.label}.`}</strong> {CE_STEP_INFO[next.id]}
        </Notice>
      )}
    </>
  );
}
