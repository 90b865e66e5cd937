// What the plan's dialog borrows from the guided steps.
import type { ComponentType, Dispatch, SetStateAction } from "react";
import type { Choices } from "./choices";

declare module "../../common/surface" {
  interface Surface {
    /** Fills the empty answers from a file. */
    WzAnswersUpload: ComponentType<{
      questions: readonly { key: string; label: string }[];
      answers: Choices["answers"];
      setAnswers: Dispatch<SetStateAction<Choices["answers"]>>;
    }>;
  }
}
