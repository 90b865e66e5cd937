import type { BuiltResume } from "../../../core/contract/builder";
import type { ResumeDeliverable } from "../../../core/contract/deliverable";
import type { TemplateSpec } from "../../../core/contract/design";
import { createStore } from "../../common/store";
import { getAvailableTemplates } from "../gallery/designs";
import type { BuilderForm } from "./kept-form";

/** To write a résumé from the form, or to start on an empty page. */
export type Intent = "build" | "blank";

/** What lies over the written résumé: the ready dialog, the editor, or the editor with its choice of designs. */
export type Over = "dialog" | "editor" | "designs" | null;

export type ReadyAction = "download" | "keep";

/** The résumé that was written here, or opened again. */
export interface Written {
  resume: ResumeDeliverable;
  /** What the writer says of the text. */
  notes: string[];
  over: Over;
  /** Under way in the ready dialog, and how its last action ended. */
  busy: ReadyAction | null;
  error: string;
  done: string;
}

export interface BuilderState {
  form: BuilderForm;
  designs: TemplateSpec[];
  /** The name of the file that is being read. */
  reading: string;
  isWorking: boolean;
  error: string;
  /** What waits for the person to sign in. */
  waiting: Intent | null;
  /** Until then nothing new is written. */
  coolUntil: string | null;
  earlier: BuiltResume[];
  written: Written | null;
}

export function builderStore(form: BuilderForm) {
  const store = createStore<BuilderState>({
    form,
    designs: getAvailableTemplates([]),
    reading: "",
    isWorking: false,
    error: "",
    waiting: null,
    coolUntil: null,
    earlier: [],
    written: null,
  });
  const set = (part: Partial<BuilderState>) => store.update((state) => ({ ...state, ...part }));
  return {
    ...store,
    set,
    setWritten: (part: Partial<Written>) => {
      const { written } = store.get();
      if (written) set({ written: { ...written, ...part } });
    },
  };
}

export type BuilderStore = ReturnType<typeof builderStore>;
