import { type ReactNode, useState } from "react";
import { matches } from "../../../common/media";
import { Disclosure } from "../../../kit/disclosure/Disclosure";
import { ZmInfo, type ZmInfoProps } from "../../../kit/notes/ZmInfo";

interface Props extends Pick<ZmInfoProps, "icon" | "tone"> {
  title: string;
  /** What a phone shows of it before it is opened. */
  brief?: string;
  children: ReactNode;
}

/** A remark above a step's own task. On a phone it is folded, so that the task is in sight. */
export function StepNote({ brief, title, children, ...look }: Props) {
  const [isPhone] = useState(() => matches("(max-width: 560px)"));
  if (!isPhone) return <ZmInfo {...{ title, ...look }}>{children}</ZmInfo>;
  return (
    <Disclosure title={title} {...(brief && { tag: brief })}>
      <div className="zmi-t wz-hint">{children}</div>
    </Disclosure>
  );
}
