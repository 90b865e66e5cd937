// not translated: what is said here is read in a terminal

// Who somebody is at Google or Facebook.
import { z } from "zod";
import type { Provider } from "../../../core/contract/session";
import type { Services } from "../../services";
import type { ProviderClient } from "../../settings";
import type { OauthPerson } from "../oauth";
import { askProvider, providerAddress } from "./ask";
import { agreementAddress, type Claims, GOOGLE, redeemCode } from "./authority";

export const RETURN_PATH = "/zm-auth/auth/oauth/return";

interface Way {
  /** The page on which people agree. */
  address(services: Services, client: ProviderClient, state: string): string;
  person(services: Services, client: ProviderClient, back: { state: string; code: string }): Promise<OauthPerson>;
}

/** Versions live for about two years. */
const FACEBOOK = "/v26.0";

const facebookToken = z.object({ access_token: z.string().min(1) });
const facebookPerson = z.object({ id: z.string().min(1), name: z.string().default(""), email: z.string().default("") });

export const WAYS: Record<Provider, Way> = {
  google: {
    address: (services, client, state) =>
      agreementAddress(services, googleVisit(client, state), {
        scope: "openid email profile",
        prompt: "select_account",
      }),
    async person(services, client, { state, code }) {
      const { claims } = await redeemCode(services, googleVisit(client, state), code);
      const { sub, email, name } = claims;
      return { subject: sub, email, emailConfirmed: ownsAddress(claims), name };
    },
  },
  facebook: {
    address({ settings }, client, state) {
      const query = new URLSearchParams({
        client_id: client.id,
        redirect_uri: settings.pageOrigin + RETURN_PATH,
        state,
        scope: "email,public_profile",
        // Asks again for the address when somebody has kept it back before.
        auth_type: "rerequest",
      });
      return `${providerAddress(settings, "www.facebook.com", `${FACEBOOK}/dialog/oauth`)}?${query}`;
    },
    async person({ settings }, client, { code }) {
      const ask = async <Form extends z.ZodType>(path: string, form: Form, fields: Record<string, string>) => {
        const { status, body } = await askProvider(settings, {
          host: "graph.facebook.com",
          path: `${FACEBOOK}${path}?${new URLSearchParams(fields)}`,
        });
        const { success, data } = form.safeParse(body);
        if (status !== 200 || !success) throw new Error(`graph.facebook.com answered ${status} to a sign-in.`);
        return data;
      };
      const redirect_uri = settings.pageOrigin + RETURN_PATH;
      const grant = { client_id: client.id, client_secret: client.secret, redirect_uri, code };
      const { access_token } = await ask("/oauth/access_token", facebookToken, grant);
      const { id, name, email } = await ask("/me", facebookPerson, { fields: "id,name,email", access_token });
      // Nothing says that Facebook has ever written to this address.
      return { subject: id, email, emailConfirmed: false, name };
    },
  },
};

const googleVisit = (client: ProviderClient, state: string) => ({
  authority: GOOGLE,
  client,
  returnPath: RETURN_PATH,
  state,
});

/** Google once wrote to any other address, which may have changed hands since. */
const ownsAddress = ({ email, email_verified, hd }: Claims) =>
  email_verified && (hd !== undefined || /@gmail\.com$/i.test(email));
