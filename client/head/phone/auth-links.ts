import { parseAddress } from "../../common/links";

type AuthLink =
  /** A link from an e-mail: the query with which the app page opens it. */
  | { kind: "email"; query: string }
  /** The answer of a provider sign-in. */
  | { kind: "oauth"; state: string; code: string };

interface LinkHomes {
  /** Where the product's pages live; its e-mails link there. */
  webOrigin: string;
  /** The custom scheme of the installed app. */
  appScheme: string;
}

const EMAIL_KEYS = ["confirm", "reset", "signin_link"];
const TOKEN = /^[\w-]{20,512}$/;

function fromAppLink({ host, pathname, searchParams: query }: URL): AuthLink | undefined {
  const road = host + pathname;
  if (road === "app/open" && query.get("auth") === "signin") return { kind: "email", query: "auth=signin" };
  if (road === "auth/callback") {
    return { kind: "oauth", state: query.get("state") ?? "", code: query.get("code") ?? "" };
  }
  return undefined;
}

function fromWebLink(address: URL, webOrigin: string): AuthLink | undefined {
  const home = new URL(webOrigin);
  // Only a product that itself runs without TLS, as on a developer's machine, sends "http:" links.
  const trusted = address.protocol === "https:" || address.protocol === home.protocol;
  if (!trusted || address.host !== home.host || address.pathname !== "/zelmora/") return undefined;
  const query = new URLSearchParams();
  for (const key of EMAIL_KEYS) {
    const token = address.searchParams.get(key);
    if (token && TOKEN.test(token)) query.set(key, token);
  }
  const copied = query.toString();
  return copied ? { kind: "email", query: copied } : undefined;
}

/** What a deep link or a pasted e-mail link asks for; nothing when it is not one of ours. */
export function acceptedLink(text: string, { webOrigin, appScheme }: LinkHomes): AuthLink | undefined {
  if (text.startsWith(`${appScheme}://`)) {
    // Browsers disagree on how to split an address of an unknown scheme, so it is read as a web address.
    const address = parseAddress(`https${text.slice(appScheme.length)}`);
    return address && fromAppLink(address);
  }
  const address = parseAddress(text);
  return address && fromWebLink(address, webOrigin);
}
