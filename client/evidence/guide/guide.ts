// The one record that player, strip, sheet and intro show. A new stage or scene is a new entry in its table.
import { SCENES } from "./scenes";
import { STAGES } from "./stages";

const stages = STAGES.map(({ action, ...stage }) => ({
  ...stage,
  next: { label: action, step: stage.step },
  scenes: SCENES.filter((scene) => scene.stage === stage.id).map(({ id }) => id),
}));

const scenes = stages.flatMap(({ id, next }) =>
  SCENES.filter(({ stage }) => stage === id).map((scene) => ({ ...scene, image: scene.id, cta: next })),
);

export const ZM_EVIDENCE_GUIDE = {
  version: 1,
  stages,
  scenes,
  intro: ["material-resume", "analysis-findings", "verify-confirm", "tailor-match"],
};

export type Stage = (typeof stages)[number];
export type Scene = (typeof scenes)[number];

export const zmegScene = (id: string) => scenes.find((scene) => scene.id === id);

export const zmegImg = (name: string, small?: boolean) => `art/evidence-guide/${name}${small ? "-720" : ""}.webp`;
