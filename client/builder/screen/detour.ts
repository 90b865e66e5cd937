import type { BuilderRoute } from "../../../core/contract/builder";
import { zmSetAuthReturn, zmTakeAuthReturn } from "../../common/auth-return";
import { type BuilderForm, writeHandoff, zmBuilderTakeHandoff } from "./kept-form";
import type { Intent } from "./state";

/** The way through the sign-in, which loads the page again: the form and what was asked for wait on the device. */
export function signInDetour(route: BuilderRoute) {
  let isPrepared = false;
  return {
    prepare(form: BuilderForm, intent: Intent): void {
      isPrepared = true;
      writeHandoff(route, form);
      zmSetAuthReturn(route, intent);
    },
    /** What waits wins over the tab's keys, so it must not fall behind them. */
    follow(form: BuilderForm): void {
      if (isPrepared) writeHandoff(route, form);
    },
    end(): void {
      if (!isPrepared) return;
      isPrepared = false;
      zmBuilderTakeHandoff(route);
      zmTakeAuthReturn(route);
    },
    /** An intent may come by several roads. Each record is taken, so that one sign-in builds once. */
    takeIntent(waiting: Intent | null): string | undefined {
      const announced = window.__zmPendingAuthResume?.route === route ? window.__zmPendingAuthResume : null;
      if (announced) delete window.__zmPendingAuthResume;
      return waiting ?? (announced ?? zmTakeAuthReturn(route))?.intent;
    },
  };
}
