import { type ComponentProps, lazy, Suspense } from "react";
import type { AuthScreen as AuthScreenType } from "../access/AuthScreen";
import type { ResumeChoice as ResumeChoiceType } from "../access/ResumeChoice";
import { afterDictionary } from "../common/dictionary";
import { ScreenGuard } from "./ScreenGuard";

// A first visit needs none of these, so it does not pay for them.

/** Resolves when the sign-in can be drawn. */
export const loadAuthScreen = () => afterDictionary(() => import("../access/AuthScreen"));
const loadResumeChoice = () => afterDictionary(() => import("../access/ResumeChoice"));

const LateAuthScreen = lazy(async () => ({ default: (await loadAuthScreen()).AuthScreen }));
const LateResumeChoice = lazy(async () => ({ default: (await loadResumeChoice()).ResumeChoice }));

export function AuthScreen(props: ComponentProps<typeof AuthScreenType>) {
  return (
    <ScreenGuard>
      <Suspense>
        <LateAuthScreen {...props} />
      </Suspense>
    </ScreenGuard>
  );
}

/** Only a signed-in person can have two résumés that meet. */
export function ResumeChoice({ auth }: ComponentProps<typeof ResumeChoiceType>) {
  return (
    auth.account && (
      <ScreenGuard>
        <Suspense>
          <LateResumeChoice auth={auth} />
        </Suspense>
      </ScreenGuard>
    )
  );
}
