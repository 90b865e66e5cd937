/*
 * Asks the sign-in service once, on mounting, which providers it offers, and draws a button for
 * each of them that has a mark. Until the answer comes, or if nothing is offered, it renders
 * nothing, the "or" line included.
 */
import { useEffect, useState } from "react";
import type { Provider, Providers } from "../../../core/contract/session";
import { Button } from "../../kit/buttons/Button";
import { ZMAuth } from "../auth";
import { AU_PROVIDER_NAME } from "./oauth-message";
import { AU_PROVIDER_MARKS } from "./provider-marks";

/** Sign-in with an outside account, where the service offers one. */
export function AuSocialButtons({ busy }: { busy: boolean }) {
  const [providers, setProviders] = useState<Providers>({});
  const [opening, setOpening] = useState<Provider | null>(null);
  useEffect(() => {
    void ZMAuth.providers().then(setProviders);
  }, []);

  const open = (provider: Provider) => {
    // Set before the call, so all buttons are disabled at once and a second click cannot start
    // another sign-in. In a browser it stays set; only the installed app clears it.
    setOpening(provider);
    // In the installed app this page stays: the provider's page opens over it and may be closed again.
    void ZMAuth.startOAuth(provider).then(() => window.ZMMobile && setOpening(null));
  };

  // The order comes from `AU_PROVIDER_MARKS`, not from the service's answer.
  const offered = AU_PROVIDER_MARKS.filter(([provider]) => providers[provider]);
  if (!offered.length) return null;
  return (
    <>
      <div className="au-social">
        {offered.map(([provider, Mark]) => (
          <Button key={provider} disabled={busy || opening !== null} onClick={() => open(provider)}>
            <Mark />
            <span>
              {opening === provider
                ? `Opening ${AU_PROVIDER_NAME[provider]}…`
                : `Continue with ${AU_PROVIDER_NAME[provider]}`}
            </span>
          </Button>
        ))}
      </div>
      <div className="au-or">or with your email</div>
    </>
  );
}
